/*
 * Keeps accounts, player rows and transfer offers in one SQLite database and mirrors it to a copy.
 * The constructor raises the file to the newest layout; after that, changes belong inside a
 * Change, whose Commit() stamps the data, commits and refreshes the copy. Table loads and saves
 * its rows as texts through Load, Write and Delete. LogIn turns a phone's code and password into a
 * token, which FindPlayer maps to a player. A move needs OfferTransfer, FindTransfer, AddPhone for
 * the new phone and then ConfirmTransfer.
 */
#include "PlayerFile.h"

#include <iterator>

#include "../Refusal.h"
#include "store/cipher/Encrypt.h"
#include "store/cipher/SecretBytes.h"

namespace server {
namespace {
// Each step takes the file one version further. Steps that were once released never change.
constexpr const char* kUpgrades[][5] = {
    {"CREATE TABLE players (id INTEGER PRIMARY KEY, nextId INTEGER NOT NULL)",
     "CREATE TABLE rows (player INTEGER, kind TEXT, id INTEGER, text TEXT NOT NULL, "
     "PRIMARY KEY (player, kind, id)) WITHOUT ROWID",
     "CREATE TABLE phones (code TEXT PRIMARY KEY, player INTEGER NOT NULL, password TEXT NOT NULL, token TEXT UNIQUE, "
     "isMoved INTEGER NOT NULL DEFAULT 0)",
     "CREATE TABLE transfers (code TEXT PRIMARY KEY, player INTEGER NOT NULL, password TEXT NOT NULL, "
     "end INTEGER NOT NULL, failures INTEGER NOT NULL DEFAULT 0, lockedUntil INTEGER NOT NULL DEFAULT 0, "
     "isDone INTEGER NOT NULL DEFAULT 0)"},
    {"CREATE TABLE state (changes INTEGER NOT NULL, copies INTEGER NOT NULL)", "INSERT INTO state VALUES (0, 0)"},
    // Until the game that starts the server logs in, the first farm counts as its own.
    {"ALTER TABLE state ADD COLUMN starter INTEGER NOT NULL DEFAULT 0",
     "UPDATE state SET changes = changes + 1, starter = (SELECT coalesce(min(player), 0) FROM rows WHERE kind = 'u')",
     "UPDATE state SET starter = 0 WHERE starter IN (SELECT player FROM phones WHERE isMoved)"},
};

// Far above the ids of the game's own slugs, so that nobody takes one for the other.
constexpr int kFirstId = 10'001;
constexpr Moment kTransferDays = 7;
constexpr int kMostFailures = 5;
constexpr Moment kLockSeconds = 600;

// Only this is kept of a password: whoever reads the file cannot log in with it.
std::string Hashed(const std::string& password, const std::string& salt)
{
    // The number is not stored beside the hash, so another value here would make the passwords
    // already in phones and transfers stop matching.
    constexpr int kRounds = 2000;
    return Encrypt::PBKDF2Sha256(password, salt, kRounds);
}

// Tokens are long and random, so a single round is enough.
std::string Hashed(const std::string& token) { return Encrypt::PBKDF2Sha256(token, "token", 1); }

// The remainder keeps the index inside the alphabet: with 27 letters, a 30 gives index 3. The
// alphabet must not be empty, as its size is the divisor.
std::string NewCode(std::size_t letters, std::string_view alphabet)
{
    std::string code;
    while (code.size() < letters) code += alphabet[SecretNumber() % alphabet.size()];
    return code;
}
}

PlayerFile::PlayerFile(const std::string& folder) : _copy(folder + "/players.db"), _database(_copy.Open())
{
    const auto version = std::stoul(_database.Tell("PRAGMA user_version"));
    if (version > std::size(kUpgrades)) throw std::runtime_error("the player file comes from a later game");

    for (std::size_t next = version; next < std::size(kUpgrades); ++next) {
        // The statements and the new version number are committed together, so a start that breaks
        // off resumes at the same step and not in its middle. A new SQLite file has version 0 and
        // runs them all.
        Database::Transaction upgrade(_database);
        // Shorter steps are padded with null pointers, which are skipped.
        for (const char* step : kUpgrades[next])
            if (step) _database.Run(step);
        _database.Run(("PRAGMA user_version = " + std::to_string(next + 1)).c_str());
        upgrade.Commit();
    }
    _copy.Write(_database);
    _copiedRows = _database.ChangedRows();
}

void PlayerFile::Change::Commit()
{
    // Asked before the stamp below, which changes a row itself. The count is taken again after the
    // copy, so the stamp does not pass for a change at the next Commit().
    const bool isChange = _file._database.ChangedRows() != _file._copiedRows;
    if (isChange) _file._database.Run("UPDATE state SET changes = random()");
    _transaction.Commit();
    if (!isChange) return;
    _file._copy.Write(_file._database);
    _file._copiedRows = _file._database.ChangedRows();
}

std::string PlayerFile::CopiesUsed() { return _database.Tell("SELECT copies FROM state"); }

PlayerFile::Rows PlayerFile::Load(int player, const char* kind)
{
    Rows rows;
    auto query = _database.Ask("SELECT id, text FROM rows WHERE player = ? AND kind = ? ORDER BY id", player,
                               std::string_view(kind));
    while (query.Next()) rows.emplace_back(static_cast<int>(query.Int(0)), query.Text(1));
    return rows;
}

void PlayerFile::Write(int player, const char* kind, int id, const std::string& text)
{
    // The primary key is player, kind and id, so this adds a new row or replaces the earlier one.
    _database.Run("INSERT OR REPLACE INTO rows VALUES (?, ?, ?, ?)", player, std::string_view(kind), id, text);
}

void PlayerFile::Delete(int player, const char* kind, int id)
{
    _database.Run("DELETE FROM rows WHERE player = ? AND kind = ? AND id = ?", player, std::string_view(kind), id);
}

int PlayerFile::NextId(int player)
{
    // RETURNING sees the row after the update, so minus 1 gives the old value: a new player gets
    // 10001, and 10002 is stored. One counter serves all kinds of rows. The player must exist.
    auto query = _database.Ask("UPDATE players SET nextId = nextId + 1 WHERE id = ? RETURNING nextId - 1", player);
    query.Next();
    const int id = static_cast<int>(query.Int(0));
    while (query.Next()) {}
    return id;
}

PlayerFile::Phone PlayerFile::AddPhone(const std::string& password)
{
    auto query = _database.Ask("INSERT INTO players (nextId) VALUES (?) RETURNING id", kFirstId);
    query.Next();
    const int player = static_cast<int>(query.Int(0));
    while (query.Next()) {}
    return AddPhone(player, password);
}

PlayerFile::Phone PlayerFile::AddPhone(int player, const std::string& password)
{
    const Phone phone{SecretText(16), SecretText(32)};
    // The phone's code salts its password, so LogIn must hash with the same code. The token has a
    // fixed salt instead, because FindPlayer has nothing but the token to search by. The plain
    // token exists only in the returned Phone.
    _database.Run("INSERT INTO phones (code, player, password, token) VALUES (?, ?, ?, ?)", phone.code, player,
                  Hashed(password, phone.code), Hashed(phone.token));
    return phone;
}

std::string PlayerFile::LogIn(const std::string& code, const std::string& password)
{
    auto query = _database.Ask("SELECT password, isMoved FROM phones WHERE code = ?", code);
    if (!query.Next()) return "";
    // Comes before the check of isMoved, so only the right password reveals that the account has
    // moved.
    if (query.Text(0) != Hashed(password, code)) throw Refusal(Why::WrongPassword);
    if (query.Int(1)) throw Refusal(Why::AlreadyMoved);

    const std::string token = SecretText(32);
    // Overwrites the hash of the earlier token, which finds no player from now on.
    _database.Run("UPDATE phones SET token = ? WHERE code = ?", Hashed(token), code);
    return token;
}

int PlayerFile::FindPlayer(const std::string& token)
{
    auto query = _database.Ask("SELECT player FROM phones WHERE token = ? AND isMoved = 0", Hashed(token));
    return query.Next() ? static_cast<int>(query.Int(0)) : 0;
}

int PlayerFile::FindStarter()
{
    auto query = _database.Ask("SELECT player FROM rows WHERE kind = 'u' AND player = (SELECT starter FROM state)");
    return query.Next() ? static_cast<int>(query.Int(0)) : 0;
}

void PlayerFile::SetStarter(int player) { _database.Run("UPDATE state SET starter = ?", player); }

PlayerFile::TransferCode PlayerFile::OfferTransfer(int player, const std::string& password)
{
    // Eight letters, as many as its field in `Canvas - BackUp.xml` takes, and none that looks like another.
    const TransferCode offer{NewCode(8, "2345678abcdefghjkmprtuvwxyz"), Clock::Now() + kTransferDays * Clock::kDay};
    // Drops the player's earlier offers too, so only the newest code works.
    _database.Run("DELETE FROM transfers WHERE player = ? OR end < ?", player, Clock::Now());
    _database.Run("INSERT INTO transfers (code, player, password, end) VALUES (?, ?, ?, ?)", offer.code, player,
                  Hashed(password, offer.code), offer.end);
    return offer;
}

int PlayerFile::FindTransfer(const std::string& code, const std::string& password)
{
    auto query =
        _database.Ask("SELECT player, password, end, failures, lockedUntil FROM transfers WHERE code = ?", code);
    const Moment now = Clock::Now();
    // An expired offer gets the same answer as an unknown code.
    if (!query.Next() || query.Int(2) < now) throw Refusal(Why::NoTransferCode);
    if (query.Int(4) > now) throw Refusal(Why::TransferLocked);
    if (query.Text(1) == Hashed(password, code)) return static_cast<int>(query.Int(0));

    // The fifth failure stores 0 and a lock of 600 seconds, so another five tries follow it. Until
    // then lockedUntil stays 0, which is long past.
    const auto failures = query.Int(3) + 1;
    const bool isLast = failures >= kMostFailures;
    _database.Run("UPDATE transfers SET failures = ?, lockedUntil = ? WHERE code = ?", isLast ? 0 : failures,
                  isLast ? now + kLockSeconds : 0, code);
    // Returned and not thrown, so that the caller can still commit the new count; a Change without
    // Commit() would roll it back.
    return 0;
}

bool PlayerFile::IsTransferDone(const std::string& code)
{
    auto query = _database.Ask("SELECT isDone FROM transfers WHERE code = ?", code);
    return query.Next() && query.Int(0);
}

void PlayerFile::ConfirmTransfer(const std::string& code, int player)
{
    // Spares the phone with the highest rowid, the one added last. The new phone must therefore be
    // added before this call, or the old one stays in use. Several phones may have a NULL token,
    // as UNIQUE in SQLite allows that.
    _database.Run("UPDATE phones SET isMoved = 1, token = NULL WHERE player = ? AND rowid < "
                  "(SELECT max(rowid) FROM phones WHERE player = ?)", player, player);
    _database.Run("UPDATE state SET starter = 0 WHERE starter = ?", player);
    _database.Run("UPDATE transfers SET isDone = 1 WHERE code = ?", code);
}
}
