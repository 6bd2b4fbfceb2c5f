#include "DatabaseCopy.h"

#include <cerrno>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <sstream>
#include <system_error>

#include "store/cipher/Encrypt.h"

namespace server {
namespace fs = std::filesystem;

namespace {
constexpr std::size_t kChecksum = 40;  // letters

// Writes a new file beside `path`, which it will replace. It needs no fsync: until its data are on the disk, the other
// one of database and copy is intact.
std::string WriteBeside(const std::string& path, std::string_view bytes)
{
    const std::string next = path + ".new";
    std::ofstream file(next, std::ios::binary);
    if (file << bytes << std::flush) return next;
    const int why = errno;
    fs::remove(next);  // half of it would only take up room
    throw std::system_error(why, std::generic_category(), next);
}

// Renames a damaged file, because an expert may still recover data from it. Never overwrites an earlier one.
void PutAside(const std::string& file)
{
    const std::string damaged = file + ".damaged";
    if (!fs::exists(file)) return;
    if (fs::exists(damaged)) {
        int number = 1;
        while (fs::exists(damaged + std::to_string(number))) ++number;
        fs::rename(damaged, damaged + std::to_string(number));
    }
    fs::rename(file, damaged);
}

std::string LastChangeOf(Database& database) { return database.Tell("SELECT changes FROM state"); }

// Whether the server was ended in the middle of a change. SQLite rolls the change back when it opens the file, but
// unused pages then differ from those in the copy.
bool HoldsHalfAChange(const std::string& path)
{
    std::error_code error;
    const auto size = fs::file_size(path + "-journal", error);
    return !error && size > 0;
}

bool IsReadable(Database& database)
{
    return database.Tell("PRAGMA integrity_check") == "ok" &&
           database.Tell("SELECT count(*) FROM rows WHERE NOT json_valid(text)") == "0";
}

bool IsEmpty(Database& database) { return database.Tell("PRAGMA user_version") == "0"; }

// If database and copy are from the same change, their bytes must be equal. If not, the database may still be right:
// the server was ended before it wrote the copy, or the player has restored an older file. Then it only has to be
// readable.
bool IsIntact(Database& database, const std::string& lastChange, const std::string& bytes, bool hadHalfAChange)
{
    if (IsEmpty(database)) return false;
    const bool knowsChanges = database.Tell("PRAGMA user_version") != "1";
    if (!hadHalfAChange && knowsChanges && LastChangeOf(database) == lastChange) return database.Bytes() == bytes;
    return IsReadable(database);
}
}

std::optional<DatabaseCopy::Content> DatabaseCopy::Read() const
{
    std::ostringstream text;
    if (std::ifstream file(_copy, std::ios::binary); file) text << file.rdbuf();
    std::string content = std::move(text).str();
    if (content.size() <= kChecksum) return std::nullopt;

    const std::string checksum = content.substr(content.size() - kChecksum);
    content.resize(content.size() - kChecksum);
    if (Encrypt::SHA1Key(content) != checksum) return std::nullopt;
    const auto line = content.rfind('\n');
    Content read{.lastChange = content.substr(line + 1)};
    content.resize(line);
    read.bytes = std::move(content);
    return read;
}

void DatabaseCopy::Write(Database& database) const
{
    try {
        std::string content = database.Bytes() + '\n' + LastChangeOf(database);
        content += Encrypt::SHA1Key(content);
        fs::rename(WriteBeside(_copy, content), _copy);
    } catch (const std::exception& error) {
        std::cerr << "the copy: " << error.what() << '\n';  // the next change tries again
    }
}

bool DatabaseCopy::HasDamagedOne() const { return fs::exists(_database + ".damaged"); }

Database DatabaseCopy::Open() const
{
    const auto copy = Read();
    if (!copy) PutAside(_copy);  // even a damaged copy may be all that is left
    const bool hadHalfAChange = HoldsHalfAChange(_database);
    try {
        Database database(_database);
        const bool isWhole = copy ? IsIntact(database, copy->lastChange, copy->bytes, hadHalfAChange)
                                  : IsEmpty(database) || IsReadable(database);
        if (isWhole) return database;
    } catch (const Database::InUse&) {
        throw;
    } catch (const Database::CannotWrite&) {
        if (!copy) throw;
    } catch (const std::runtime_error& error) {
        std::cerr << _database << ": " << error.what() << '\n';
    }

    std::cerr << _database << (copy ? " comes from its copy\n" : " is lost\n");
    // Written first: if there is no space for it, nothing was moved, and the game tries again every few seconds.
    const std::string next = copy ? WriteBeside(_database, copy->bytes) : "";
    PutAside(_database);
    fs::remove(_database + "-journal");  // or SQLite would apply it to the new file
    if (!copy) return Database(_database);
    fs::rename(next, _database);
    Database database(_database);
    database.Run("UPDATE state SET changes = random(), copies = copies + 1");
    return database;
}
}
