#pragma once

class BaseTable;

// What this device keeps of the game.
namespace LocalTables {
// A damaged file leaves its table empty, and marked: the server still has the rows.
bool Load(BaseTable& table);

enum class Visitor {
    New,     // has no farm yet
    Known,   // has an account; the server knows the rest
    Unnamed  // has a farm, but the account that opens it is lost
};
Visitor LoadPlayer();        // anew, with the preferences and the account
bool LoadLocalMasterData();  // false when a file is damaged: then all must be downloaded
void LoadLocalUserData();
}
