#pragma once

#include <string>
#include <string_view>

#include "engine/Collection.h"
#include "engine/Value.h"
#include "store/BaseEntity.h"

// What all tables do, whatever their rows are. The server's rows come as a list or as a single one; a reply that lacks
// them changes nothing. A row that does not fit throws ValueError: those before it stay, those after it are not read.
class BaseTable {
public:
    static constexpr const char* NEED_PROPERTY_ID = "id";  // by it rows are matched

    virtual ~BaseTable();
    BaseTable(const BaseTable&) = delete;
    BaseTable& operator=(const BaseTable&) = delete;

    // Appends rows without a look at those that are there. One of a list that has no id gets its place in it, also in
    // the caller's map.
    virtual void InitializeField(const Value& rows);
    // Refills the row of the same id in place, or appends a new one. Never deletes.
    virtual void UpdateAndAdd(const Value& rows);
    void UpdateAndSave(const Value& rows);

    // The name under which the preference table marks this one, and the server sends it.
    virtual std::string TableName() const = 0;

    // Throws std::system_error when the file cannot be written; the old one and the mark stay then.
    void Save();
    // For what need not stop the player: a failure is logged, and the next save takes the rows along.
    bool TrySave();
    // Throws std::runtime_error when the file is damaged, or another table's; the table is empty then, as it is without
    // a file.
    void Load();
    bool HasFile() const;

    void DeleteById(int id);
    void DeleteAll();
    static void DeleteAllFiles();  // of all tables, which keep their rows until they are forgotten
    void DeleteOtherFiles() const;  // the same, but for this one

    // The server has other rows than this device. Until the table is saved, the next start fetches it again.
    void UpdateInProgress() const;
    // A request was sent that will change this table. As long as nobody knows what it has done, no save takes the mark
    // away.
    void ExpectReply();
    void HearReply() { --_unanswered; }

protected:
    explicit BaseTable(std::string_view rowClass);

    void Delete(const Row<BaseEntity>& row);  // of this table; none changes nothing

    virtual Row<BaseEntity> MakeRow() const = 0;
    virtual Row<BaseEntity> FindRow(int id) const = 0;
    virtual BaseEntity* RowAt(std::size_t place) const = 0;  // none past the end
    virtual void AddToList(const Row<BaseEntity>& row) = 0;
    virtual void RemoveFromList(std::size_t place) = 0;
    virtual void ClearList() = 0;
    virtual bool IsKeptTwice() const { return false; }  // for what no server could bring back

    // The same rows as the list, for those who watch. A few tables change only their list, on purpose.
    Collection<Row<BaseEntity>> _reactiveList;

    int _version = 0;  // grows with every change, for tables that keep what they have worked out from all rows

private:
    void Append(const Row<BaseEntity>& row);
    void Merge(const ValueMap& values);

    ValueList ReadRows() const;

    std::string_view _rowClass;
    int _unanswered = 0;  // requests
};
