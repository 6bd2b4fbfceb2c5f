#pragma once

#include <string>
#include <utility>
#include <vector>

#include "../Clock.h"
#include "DatabaseCopy.h"

namespace server {
// All accounts of one game folder, and the rows of their players.
class PlayerFile {
public:
    explicit PlayerFile(const std::string& folder);

    // A transaction. Commit() also updates the backup copy; without it, all changes are rolled back.
    class Change {
    public:
        explicit Change(PlayerFile& file) : _file(file), _transaction(file._database) {}
        void Commit();

    private:
        PlayerFile& _file;
        Database::Transaction _transaction;
    };
    Change Begin() { return Change(*this); }
    std::string CopiesUsed();  // how often this file had to be written anew from its copy
    bool HasDamagedOne() const { return _copy.HasDamagedOne(); }

    // Rows by kind and id, each a JSON text.
    using Rows = std::vector<std::pair<int, std::string>>;
    Rows Load(int player, const char* kind);
    void Write(int player, const char* kind, int id, const std::string& text);
    void Delete(int player, const char* kind, int id);
    int NextId(int player);  // never given twice

    // A phone logs in with a code and a password, and is known by a token from then on.
    struct Phone { std::string code, token; };
    Phone AddPhone(const std::string& password);  // with a new player
    Phone AddPhone(int player, const std::string& password);
    std::string LogIn(const std::string& code, const std::string& password);  // a new token; empty for an unknown code
    int FindPlayer(const std::string& token);                                 // 0 for none

    // The player of the game that starts the server. That game can open the farm again without its account. 0 while
    // there is no farm.
    int FindStarter();
    void SetStarter(int player);

    // Moves a player to another phone. The old one keeps the account until the new one has confirmed.
    struct TransferCode { std::string code; Moment end; };
    TransferCode OfferTransfer(int player, const std::string& password);
    int FindTransfer(const std::string& code, const std::string& password);  // its player; 0 for a wrong password
    bool IsTransferDone(const std::string& code);
    void ConfirmTransfer(const std::string& code, int player);

private:
    DatabaseCopy _copy;
    Database _database;
    int _copiedRows = 0;  // Database::ChangedRows() at the last copy
};
}
