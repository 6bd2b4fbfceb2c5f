#pragma once

class BaseTable;

// What this device keeps of the game.
namespace LocalTables {
// A damaged file leaves its table empty, and marked: the server still has the rows.
bool Load(BaseTable& table);

enum class Visitor {
    New,     // has no farm yet
    Known,   // has an account; the server knows the rest
    Unnamed  // may have a farm, but not the account that opens it
};
Visitor LoadPlayer();        // anew, with the preferences and the account
void MarkPlayer();           // the server has other rows of him than this device
void LoadMissions();
bool LoadLocalMasterData();  // false when a file is damaged or missing: then all must be downloaded
void LoadLocalUserData();
}
