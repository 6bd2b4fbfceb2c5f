/*
 * Keeps a table's rows in memory, merges what the server sends, and stores them in a file. Rows
 * are added and deleted in the list first and then in its observable twin, and `_version` rises
 * with each change. Load replaces everything from the file, or from the second copy where there is
 * one. The mark in the preference table tells whether the table is out of date: UpdateInProgress
 * sets it, and Save clears it once the file is written and no reply is awaited.
 */
#include "store/BaseTable.h"

#include <system_error>

#include "engine/Files.h"
#include "engine/Log.h"
#include "store/ExIO.h"
#include "store/PlayerPrefRepository.h"
#include "store/TableFile.h"

namespace {
constexpr const char* kFolder = "/EFKAFOE12pokeDDfie";
constexpr const char* kMarks = "database";
constexpr int kSaved = 0, kInProgress = 1;

TableFile FileOf(std::string_view rowClass) { return {kFolder, rowClass}; }
TableFile CopyOf(std::string_view rowClass) { return {kFolder, std::string(rowClass) + " copy"}; }

std::shared_ptr<ValueMap> RowOf(const Value& value)
{
    const auto row = value.Map();
    if (!row) throw ValueError(ValueError::Kind::Cast, "a row");
    return row;
}
}

// Keeps only a view of `rowClass`, so those characters must outlive the table.
BaseTable::BaseTable(std::string_view rowClass) : _rowClass(rowClass) {}
BaseTable::~BaseTable() = default;
void BaseTable::DeleteAllFiles() { Files::DeleteFolder(Files::PersistentDataPath() + kFolder); }

void BaseTable::DeleteOtherFiles() const
{
    const std::string folder = Files::PersistentDataPath() + kFolder + "/";
    const std::string own = FileOf(_rowClass).Name(), copy = CopyOf(_rowClass).Name();
    for (const std::string& name : Files::List(folder))
        if (name != own && name != copy) Files::DeleteFolder(folder + name);
}

void BaseTable::InitializeField(const Value& rows)
{
    if (const auto list = rows.List()) {
        for (std::size_t i = 0; i < list->size(); ++i) {
            const auto values = RowOf((*list)[i]);
            if (!values->Contains(NEED_PROPERTY_ID)) values->Append(NEED_PROPERTY_ID, static_cast<int>(i) + 1);
            const auto row = MakeRow();
            row->UpdateField(*values);
            Append(row);
        }
    } else if (const auto values = rows.Map(); values && !values->empty()) {
        const auto row = MakeRow();
        row->UpdateField(*values);
        Append(row);
    }
}

void BaseTable::UpdateAndAdd(const Value& rows)
{
    if (const auto list = rows.List()) {
        for (const Value& row : *list) Merge(*RowOf(row));
    } else if (const auto values = rows.Map(); values && !values->empty()) {
        Merge(*values);
    }
}

void BaseTable::UpdateAndSave(const Value& rows)
{
    UpdateAndAdd(rows);
    Save();
}

void BaseTable::Save()
{
    ValueList rows;
    for (std::size_t i = 0; BaseEntity* row = RowAt(i); ++i) {
        row->OnBeforeSerialize();
        rows.push_back(row->StoredFields());
    }
    // The copy goes first: if writing it fails, the main file is untouched, and if the main file
    // fails, the copy already has the new rows. The second call can then move `rows`.
    if (IsKeptTwice()) CopyOf(_rowClass).Write(rows);
    FileOf(_rowClass).Write(std::move(rows));
    // With two requests sent and one answered, `_unanswered` is 1, so the mark stays although the
    // file is written.
    if (_unanswered == 0) PlayerPrefRepository::SetValue(TableName(), kSaved, kMarks);
}

bool BaseTable::TrySave()
{
    try {
        Save();
        return true;
    } catch (const std::system_error& error) {
        Log::Error(error.what());
        return false;
    }
}

bool BaseTable::HasFile() const { return FileOf(_rowClass).Exists(); }

ValueList BaseTable::ReadRows() const
{
    const TableFile file = FileOf(_rowClass), copy = CopyOf(_rowClass);
    if (!IsKeptTwice()) return file.Read();
    try {
        // Goes on to the copy only if the main file is missing and the copy is there; if both are
        // missing, the main file is read as usual.
        if (file.Exists() || !copy.Exists()) return file.Read();
    } catch (const ReadFailure& error) {
        file.SetAside();
        if (!copy.Exists()) throw;
        Log::Warning(error.what());
    }
    return copy.Read();
}

void BaseTable::Load()
{
    ++_version;
    ClearList();
    if (_reactiveList.size() > 0) _reactiveList.Clear();

    // Gathers the rows apart, so that a damaged row in the middle leaves the table empty, as
    // cleared above, instead of half filled.
    std::vector<Row<BaseEntity>> rows;
    for (const Value& stored : ReadRows()) {
        rows.push_back(MakeRow());
        if (!rows.back()->Knows(*stored.Map())) throw ReadFailure("the file of " + TableName() + " holds another table");
        rows.back()->RestoreFields(*stored.Map());
        rows.back()->OnAfterDeserialize();
    }
    for (const auto& row : rows) Append(row);
}

void BaseTable::DeleteById(int id) { Delete(FindRow(id)); }

void BaseTable::Delete(const Row<BaseEntity>& row)
{
    if (!row) return;
    std::size_t place = 0;
    // Compares row objects, not ids: ids can repeat, since InitializeField appends without looking
    // for them.
    while (RowAt(place) != row.get())
        if (!RowAt(place++)) return;  // no longer in the table
    ++_version;
    RemoveFromList(place);
    _reactiveList.Remove(row);
}

void BaseTable::DeleteAll()
{
    ++_version;
    ClearList();
    _reactiveList.Clear();
}

void BaseTable::UpdateInProgress() const { PlayerPrefRepository::SetValue(TableName(), kInProgress, kMarks); }

void BaseTable::ExpectReply()
{
    ++_unanswered;
    UpdateInProgress();
}

void BaseTable::Append(const Row<BaseEntity>& row)
{
    ++_version;
    AddToList(row);
    _reactiveList.Add(row);
}

void BaseTable::Merge(const ValueMap& values)
{
    // Raised before the fields change, because UpdateField can throw after filling some of them,
    // and cached results are then out of date too.
    ++_version;
    const int id = StoredRow::IdOf(values);
    if (const auto known = FindRow(id)) return known->UpdateField(values);

    const auto row = MakeRow();
    row->UpdateField(values);
    // Skips a row whose field got the id of another row: for 2.5, IdOf returns 0, but the field becomes 2.
    if (row->Id() == id || !FindRow(row->Id())) Append(row);
}
