#pragma once

#include <algorithm>
#include <array>
#include <memory>
#include <string>
#include <vector>

#include "engine/ClassName.h"
#include "framework/CacheManager.h"
#include "store/BaseTable.h"

// A table, declared as `class UserItemModel : public BaseModel<UserItemEntity, UserItemModel>`. Get() returns the same
// instance until CacheManager clears its cache. Searches return rows in table order.
template <class Entity, class Model>
class BaseModel : public BaseTable {
public:
    struct Change { int index; Row<Entity> item; };

    static std::shared_ptr<Model> Get() { return CacheManager::GetClass<Model>(); }
    static int Count() { return static_cast<int>(Get()->FindAll().size()); }

    std::string TableName() const override { return std::string(ClassName<Model>()); }

    Row<Entity> First() const { return _entityList.empty() ? nullptr : _entityList.front(); }
    Row<Entity> FindById(int id) const
    {
        // Looks first where this id was last found: calls are frequent, and rows seldom move.
        const auto isAt = [&](std::size_t place) { return _entityList[place]->Id() == id; };
        std::size_t& place = _places[static_cast<std::size_t>(id) % _places.size()];
        if (place < _entityList.size() && isAt(place)) return _entityList[place];
        for (place = 0; place < _entityList.size(); ++place)
            if (isAt(place)) return _entityList[place];
        return nullptr;
    }
    template <class Test>
    Row<Entity> FindWhere(Test test) const
    {
        for (const auto& row : _entityList)
            if (test(*row)) return row;
        return nullptr;
    }
    template <class Test>
    std::vector<Row<Entity>> FindAllWhere(Test test) const
    {
        std::vector<Row<Entity>> found;
        for (const auto& row : _entityList)
            if (test(*row)) found.push_back(row);
        return found;
    }
    std::vector<Row<Entity>>& FindAll() { return _entityList; }  // the table's own list
    const std::vector<Row<Entity>>& FindAll() const { return _entityList; }
    std::vector<Row<Entity>> FindAllDeepCopy() const { return _entityList; }  // a new list of the same rows

    // Updating an existing row notifies no subscriber.
    Stream<Change> ObserveAdd() const { return _reactiveList.OnAdd().Select(ToChange); }
    Stream<Change> ObserveRemove() const { return _reactiveList.OnRemove().Select(ToChange); }
    Stream<Unit> ObserveReset() const { return _reactiveList.OnReset(); }
    Stream<int> ObserveCountChanged() const { return _reactiveList.OnCountChanged(); }

protected:
    BaseModel() : BaseTable(ClassName<Entity>()) {}

    std::vector<Row<Entity>> _entityList;

private:
    static Change ToChange(const Collection<Row<BaseEntity>>::Change& change)
    {
        return {change.index, change.item.template As<Entity>()};
    }

    Row<BaseEntity> MakeRow() const override { return NewRow<Entity>(); }
    Row<BaseEntity> FindRow(int id) const override { return FindById(id); }
    BaseEntity* RowAt(std::size_t place) const override
    {
        return place < _entityList.size() ? _entityList[place].get() : nullptr;
    }
    void AddToList(const Row<BaseEntity>& row) override { _entityList.push_back(row.template As<Entity>()); }
    void RemoveFromList(std::size_t place) override
    {
        _entityList.erase(_entityList.begin() + static_cast<std::ptrdiff_t>(place));
    }
    void ClearList() override { _entityList.clear(); }

    mutable std::array<std::size_t, 512> _places{};  // cache: where FindById last found an id, by id modulo 512
};
