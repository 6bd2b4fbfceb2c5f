/*
 * Keeps rows in order behind a recursive lock and finds them by running a predicate over the list
 * from the start. The static functions fetch the shared instance at each call and pass the work to
 * its methods in capitals. Server data goes through ForEach, which splits it into field maps, and
 * then through UPDATE. Saving and loading are driven by IRepository, which calls StoredRows and
 * AppendStored.
 */
#pragma once

#include <memory>
#include <vector>

#include "engine/ClassName.h"
#include "engine/Collection.h"
#include "engine/Row.h"
#include "framework/CacheManager.h"
#include "store/db/BaseEntity.h"
#include "store/db/IRepository.h"

namespace Velko::DB {

// An ordered list of rows: `class UserBattleModel : public BaseRepository<UserBattleEntity, UserBattleModel>`.
// Functions in capitals work on this instance; the static ones are shortcuts to the shared instance, Get(). `match` is
// a predicate on one row.
template <class T, class K>
class BaseRepository : public IRepository {
public:
    using Change = typename Collection<Row<T>>::Change;

    const Collection<Row<T>>& EntityCollection() const { return _entityCollection; }

    // The row is filled before it is added, so subscribers see its values, and a field that throws
    // leaves the collection unchanged.
    Row<T> INSERT(const ValueMap& values)
    {
        const Lock lock(_rowLock);
        const auto row = NewRow<T>();
        row->SetField(values);
        _entityCollection.Add(row);
        return row;
    }
    // Refills the first row that matches, or appends a new one.
    template <class Match>
    Row<T> UPDATE(const ValueMap& values, Match match)
    {
        // Held across the search and the insertion, so that two threads can't both miss a row and
        // append it twice. FIND and INSERT lock again, which only a recursive mutex allows.
        const Lock lock(_rowLock);
        const auto row = FIND(match);
        if (!row) return INSERT(values);
        row->SetField(values);
        return row;
    }
    // Returns the stored row itself, not a copy, or null when none matches. With several matches
    // the earliest in the list wins.
    template <class Match>
    Row<T> FIND(Match match) const
    {
        const Lock lock(_rowLock);
        for (const auto& row : _entityCollection)
            if (match(std::as_const(*row))) return row;
        return nullptr;
    }
    template <class Match>
    std::vector<Row<T>> FINDALL(Match match) const
    {
        const Lock lock(_rowLock);
        std::vector<Row<T>> found;
        for (const auto& row : _entityCollection)
            if (match(std::as_const(*row))) found.push_back(row);
        return found;
    }
    std::vector<Row<T>> FINDALL() const
    {
        const Lock lock(_rowLock);
        // The list is copied under the lock, so the caller can loop over it while rows are added
        // or removed. The rows in it are still the shared ones.
        return _entityCollection.items();
    }
    template <class Match>
    Row<T> DELETE(Match match)
    {
        const Lock lock(_rowLock);
        const auto row = FIND(match);
        if (row) _entityCollection.Remove(row);
        return row;
    }
    void DELETEALL()
    {
        const Lock lock(_rowLock);
        if (_entityCollection.size() > 0) _entityCollection.Clear();
    }

    static std::shared_ptr<K> Get() { return CacheManager::GetClass<K>(); }
    static int Count() { return static_cast<int>(Get()->FINDALL().size()); }
    static Row<T> First() { return FindBy([](const T&) { return true; }); }
    static std::vector<Row<T>> FindAll() { return Get()->FINDALL(); }
    static Row<T> FindById(int id) { return FindBy(HasId(id)); }
    template <class Match>
    static Row<T> FindBy(Match match) { return Get()->FIND(match); }
    template <class Match>
    static std::vector<Row<T>> FindAllBy(Match match) { return Get()->FINDALL(match); }

    // `rows` from the server is a list of rows or a single row; null changes nothing.
    static void UpdateById(const Value& rows)
    {
        // The id comes from the incoming values and is compared with Id() of the stored rows. If a
        // list has a new id 7 twice, the first entry appends a row and the second refills it. The
        // lock is released between entries, so another thread may see a list half applied.
        ForEach(rows, [](const ValueMap& values) { Get()->UPDATE(values, HasId(StoredRow::IdOf(values))); });
    }
    template <class Match>
    static void UpdateBy(const Value& rows, Match match)
    {
        // `match` tests stored rows and never sees the incoming values. If it accepts one fixed
        // row, each entry of a list refills that same row, and the last entry is applied last.
        ForEach(rows, [&](const ValueMap& values) { Get()->UPDATE(values, match); });
    }
    static Row<T> Insert(const ValueMap& values) { return Get()->INSERT(values); }

    static Row<T> DeleteById(int id) { return DeleteBy(HasId(id)); }
    template <class Match>
    static Row<T> DeleteBy(Match match) { return Get()->DELETE(match); }
    static void DeleteAll() { Get()->DELETEALL(); }

    // Updating an existing row notifies no subscriber.
    static Stream<Change> ObserveAdd() { return Get()->_entityCollection.OnAdd(); }
    // The stream belongs to the instance that is shared at the time of the call; a subscriber does
    // not move to a repository that replaces it later.
    static Stream<Change> ObserveRemove() { return Get()->_entityCollection.OnRemove(); }
    static Stream<Unit> ObserveReset() { return Get()->_entityCollection.OnReset(); }
    static Stream<int> ObserveCountChanged() { return Get()->_entityCollection.OnCountChanged(); }

    static Stream<Unit> SaveAsync() { return Get()->SAVE(); }
    static Stream<Unit> LoadAsync() { return Get()->LOAD(); }

protected:
    BaseRepository() : IRepository(ClassName<T>()) {}

    template <class Work>
    static void ForEach(const Value& rows, Work work)
    {
        // A list is tried before a single row. Entries that are not maps, or are empty, are
        // skipped, so they can't append blank rows.
        if (const auto list = rows.List()) {
            for (const Value& row : *list)
                if (const auto values = row.Map(); values && !values->empty()) work(*values);
        } else if (const auto values = rows.Map(); values && !values->empty()) {
            work(*values);
        }
    }

private:
    static auto HasId(int id)
    {
        // The id is captured by value because the predicate is used after this function has
        // returned.
        return [id](const T& row) { return row.Id() == id; };
    }

    ValueList StoredRows() const override
    {
        // SaveWork may call this on a worker thread. The fields are gathered under the lock so
        // that the file can be written later without it.
        const Lock lock(_rowLock);
        ValueList stored;
        for (const auto& row : _entityCollection) stored.push_back(row->StoredFields());
        return stored;
    }
    void AppendStored(const ValueList& rows) override
    {
        // All rows are restored before the first is added, so an exception on the way leaves the
        // collection as it was. Ids are not compared: loading the same file twice gives each row
        // twice.
        std::vector<Row<T>> loaded;
        for (const Value& stored : rows) {
            loaded.push_back(NewRow<T>());
            loaded.back()->RestoreFields(*stored.Map());
        }
        const Lock lock(_rowLock);
        for (const auto& row : loaded) _entityCollection.Add(row);
    }

    Collection<Row<T>> _entityCollection;
};

}
