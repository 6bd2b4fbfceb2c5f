#include "DatabaseCopy.h"

#include <cerrno>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <sstream>
#include <system_error>

#include "store/cipher/Encrypt.h"

namespace fs = std::filesystem;

namespace {
constexpr std::size_t kChecksum = 40;  // letters

// Beside the file whose place it shall take. It may reach the disk later: until then, the other of the two is whole.
std::string WriteBeside(const std::string& path, std::string_view bytes)
{
    const std::string next = path + ".new";
    std::ofstream file(next, std::ios::binary);
    if (file << bytes << std::flush) return next;
    const int why = errno;
    fs::remove(next);  // half of it would only take up room
    throw std::system_error(why, std::generic_category(), next);
}

// Whoever knows how may still find something in it. None of them is ever written over.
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

// A change in whose middle the server was ended is taken back when the file is opened, but leaves traces in pages that
// hold nothing.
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

// The last change of the copy must have led to the same bytes. After another one the file may still be right: the server
// was ended before it wrote the copy, or the player has put back the farm of another day.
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
    if (!copy) PutAside(_copy);  // it may be all that is left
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
    // Where there is no room for the new file, nothing is moved: the game tries again every few seconds.
    const std::string next = copy ? WriteBeside(_database, copy->bytes) : "";
    PutAside(_database);
    fs::remove(_database + "-journal");  // or it would be taken for that of the new file
    if (!copy) return Database(_database);
    fs::rename(next, _database);
    Database database(_database);
    database.Run("UPDATE state SET changes = random(), copies = copies + 1");
    return database;
}
