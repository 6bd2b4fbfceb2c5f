#pragma once

class BaseTable;

// The tables that are saved on this device.
namespace LocalTables {
// If the file is damaged, returns false, empties the table, and marks it to be fetched from the server.
bool Load(BaseTable& table);

enum class Visitor {
    New,     // has no farm yet
    Known,   // has an account; the server knows the rest
    Unnamed  // may have a farm, but not the account that opens it
};
Visitor LoadPlayer();        // anew, with the preferences and the account
void MarkPlayer();           // marks the player's tables to be fetched from the server
void LoadMissions();
bool LoadLocalMasterData();  // false when a file is damaged or missing: then all must be downloaded
void LoadLocalUserData();
}
