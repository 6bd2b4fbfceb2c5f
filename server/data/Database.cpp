/*
 * Wraps one SQLite file: opening it, preparing and stepping statements, and transactions. Errors
 * from SQLite become exceptions in Fail, which tells a file in use and a file that cannot be
 * written from everything else. Handles and statements belong to smart pointers, and a Transaction
 * that is not committed is rolled back when it ends.
 */
#include "Database.h"

#include <sqlite3.h>

namespace server {
namespace {
[[noreturn]] void Fail(sqlite3* database)
{
    // Copied at once, because SQLite may overwrite its message on a later call.
    const std::string why = sqlite3_errmsg(database);
    switch (sqlite3_errcode(database)) {
    case SQLITE_BUSY: throw Database::InUse(why);
    case SQLITE_FULL:
    case SQLITE_IOERR:
    case SQLITE_CANTOPEN:
    case SQLITE_READONLY: throw Database::CannotWrite(why);
    default: throw std::runtime_error(why);
    }
}

void Check(int result, sqlite3* database)
{
    if (result != SQLITE_OK) Fail(database);
}
}

void Database::Close::operator()(sqlite3* database) const { sqlite3_close(database); }
void Database::Query::Finalize::operator()(sqlite3_stmt* statement) const { sqlite3_finalize(statement); }

Database::Database(const std::string& path)
{
    sqlite3* database = nullptr;
    const int result = sqlite3_open(path.c_str(), &database);
    // Must come before the check: SQLite usually returns a handle even if opening fails, and that
    // has to be closed too.
    _database.reset(database);
    Check(result, database);

    // Must come first, so that the statements below already wait up to one second for a lock.
    Run("PRAGMA busy_timeout = 1000");  // the server of a game that crashed may still be ending
    // EXCLUSIVE: the first transaction takes the lock and keeps it. FULL: committed changes survive a power cut.
    // Without a WAL, they are all in this one file, even if the server is killed.
    Run("PRAGMA locking_mode = EXCLUSIVE");
    Run("PRAGMA journal_mode = TRUNCATE");
    Run("PRAGMA synchronous = FULL");
    // Changes nothing, but takes the lock now. If another server has the file, this fails at the
    // start and not at the player's first change.
    Transaction(*this).Commit();
}

std::string Database::Bytes() const
{
    sqlite3_int64 size = 0;
    // SQLite allocates this copy of the database, so it must be freed with sqlite3_free.
    const std::unique_ptr<unsigned char, decltype(&sqlite3_free)> bytes(
        sqlite3_serialize(_database.get(), "main", &size, 0), &sqlite3_free);
    if (!bytes) Fail(_database.get());
    return {reinterpret_cast<const char*>(bytes.get()), static_cast<std::size_t>(size)};
}

// Counts from the opening of the connection, so a caller has to compare two readings to see
// whether something changed.
int Database::ChangedRows() const { return sqlite3_total_changes(_database.get()); }

Database::Query Database::Prepare(const char* sql)
{
    Query query;
    sqlite3_stmt* statement = nullptr;
    Check(sqlite3_prepare_v2(_database.get(), sql, -1, &statement, nullptr), _database.get());
    query._statement.reset(statement);
    query._database = _database.get();
    return query;
}

// Places count from 1, while the columns in Int and Text count from 0.
void Database::Bind(const Query& query, int place, std::int64_t value)
{
    Check(sqlite3_bind_int64(query._statement.get(), place, value), query._database);
}

void Database::Bind(const Query& query, int place, std::string_view value)
{
    // SQLite binds a null pointer as NULL, so an empty view without data is passed as "" to stay a
    // text. SQLITE_TRANSIENT makes SQLite copy the text, so the caller's may go away before the
    // query runs.
    Check(sqlite3_bind_text(query._statement.get(), place, value.data() ? value.data() : "",
                            static_cast<int>(value.size()), SQLITE_TRANSIENT),
          query._database);
}

bool Database::Query::Next()
{
    const int result = sqlite3_step(_statement.get());
    if (result == SQLITE_ROW) return true;
    if (result == SQLITE_DONE) return false;
    Fail(_database);
}

std::int64_t Database::Query::Int(int column) const { return sqlite3_column_int64(_statement.get(), column); }

std::string Database::Query::Text(int column) const
{
    const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(_statement.get(), column));
    // The size is asked for after the text, because fetching the text may convert the value and
    // change its size. NULL becomes an empty text.
    return text ? std::string(text, static_cast<std::size_t>(sqlite3_column_bytes(_statement.get(), column))) : "";
}

// The last rollback may have failed for lack of memory.
Database::Transaction::Transaction(Database& database) : _database(database)
{
    if (!sqlite3_get_autocommit(database._database.get())) database.Run("ROLLBACK");
    // IMMEDIATE takes the write lock here, so a busy file is noticed before any work is done.
    database.Run("BEGIN IMMEDIATE");
}

Database::Transaction::~Transaction()
{
    if (!_isOpen) return;
    try {
        _database.Run("ROLLBACK");
    } catch (const std::exception&) {
        // A failed statement may have ended the transaction already.
    }
}

void Database::Transaction::Commit()
{
    _database.Run("COMMIT");
    // Reached only if COMMIT succeeded. If it throws, the transaction still counts as open and the
    // destructor rolls it back.
    _isOpen = false;
}
}
