#pragma once

#include <cstdint>
#include <memory>
#include <stdexcept>
#include <string>
#include <string_view>

struct sqlite3;
struct sqlite3_stmt;

namespace server {
// An SQLite file. The process that opens it keeps an exclusive lock until it ends.
class Database {
public:
    struct InUse : std::runtime_error { using runtime_error::runtime_error; };        // by another server
    struct CannotWrite : std::runtime_error { using runtime_error::runtime_error; };  // no space, or no permission

    explicit Database(const std::string& path);

    std::string Bytes() const;  // of the whole file
    int ChangedRows() const;    // since it was opened

    // One row of a result after the other: `while (query.Next())`. Values are bound to the question marks.
    class Query {
    public:
        bool Next();
        std::int64_t Int(int column) const;
        std::string Text(int column) const;

    private:
        friend Database;
        struct Finalize { void operator()(sqlite3_stmt* statement) const; };
        std::unique_ptr<sqlite3_stmt, Finalize> _statement;
        sqlite3* _database = nullptr;
    };

    template <class... Values>
    Query Ask(const char* sql, const Values&... values)
    {
        Query query = Prepare(sql);
        int place = 0;
        (Bind(query, ++place, values), ...);
        return query;
    }
    template <class... Values>
    std::string Tell(const char* sql, const Values&... values)  // the first value of the first row
    {
        Query query = Ask(sql, values...);
        return query.Next() ? query.Text(0) : "";
    }
    template <class... Values>
    void Run(const char* sql, const Values&... values)
    {
        Query query = Ask(sql, values...);
        while (query.Next()) {}
    }

    // Rolls back its changes unless they are committed.
    class Transaction {
    public:
        explicit Transaction(Database& database);
        ~Transaction();
        void Commit();

    private:
        Database& _database;
        bool _isOpen = true;
    };

private:
    Query Prepare(const char* sql);
    static void Bind(const Query& query, int place, std::int64_t value);
    static void Bind(const Query& query, int place, std::string_view value);

    struct Close { void operator()(sqlite3* database) const; };
    std::unique_ptr<sqlite3, Close> _database;
};
}
