#pragma once

#include <string>
#include <string_view>

#include "engine/Collection.h"
#include "engine/Value.h"
#include "store/BaseEntity.h"

// The part of a table that does not depend on its row type. `rows` from the server is a list of rows or a single row;
// null changes nothing. A row that does not fit throws ValueError: rows before it are kept, rows after it are not read.
class BaseTable {
public:
    static constexpr const char* NEED_PROPERTY_ID = "id";  // the key by which rows are matched

    virtual ~BaseTable();
    BaseTable(const BaseTable&) = delete;
    BaseTable& operator=(const BaseTable&) = delete;

    // Appends all rows, even if their ids are already in the table. In a list, a row without an id gets its position,
    // counted from 1; this also changes the caller's map.
    virtual void InitializeField(const Value& rows);
    // Refills the row of the same id in place, or appends a new one. Never deletes.
    virtual void UpdateAndAdd(const Value& rows);
    void UpdateAndSave(const Value& rows);

    // The key of this table's mark in the preference table, and the name by which the server knows the table.
    virtual std::string TableName() const = 0;

    // Throws std::system_error when the file cannot be written; the old one and the mark stay then.
    void Save();
    // Like Save(), but logs a failure and returns false. The rows stay in memory for the next save.
    bool TrySave();
    // Replaces the rows with those of the file; without a file the table is empty. Throws std::runtime_error when the
    // file is damaged or belongs to another table, and leaves the table empty.
    void Load();
    bool HasFile() const;

    void DeleteById(int id);
    void DeleteAll();
    static void DeleteAllFiles();  // of all tables; the rows in memory are kept
    void DeleteOtherFiles() const;  // the same, but for this one

    // Marks this table as out of date. Unless it is saved first, the next start fetches it from the server.
    void UpdateInProgress() const;
    // Call ExpectReply() when sending a request that changes this table, and HearReply() when its reply has arrived. In
    // between, Save() keeps the mark: what the request has done on the server is still unknown.
    void ExpectReply();
    void HearReply() { --_unanswered; }

protected:
    explicit BaseTable(std::string_view rowClass);

    void Delete(const Row<BaseEntity>& row);  // null, or a row that is not in the table, changes nothing

    virtual Row<BaseEntity> MakeRow() const = 0;
    virtual Row<BaseEntity> FindRow(int id) const = 0;
    virtual BaseEntity* RowAt(std::size_t place) const = 0;  // null past the end
    virtual void AddToList(const Row<BaseEntity>& row) = 0;
    virtual void RemoveFromList(std::size_t place) = 0;
    virtual void ClearList() = 0;
    // Whether Save() also writes a backup copy: for data that the server cannot restore.
    virtual bool IsKeptTwice() const { return false; }

    // The same rows as in the list, for the Observe functions. A few tables deliberately change only their list, which
    // notifies no subscriber.
    Collection<Row<BaseEntity>> _reactiveList;

    int _version = 0;  // incremented by every change, so that subclasses can cache what they compute from all rows

private:
    void Append(const Row<BaseEntity>& row);
    void Merge(const ValueMap& values);

    ValueList ReadRows() const;

    std::string_view _rowClass;
    int _unanswered = 0;  // number of requests without a reply yet
};
