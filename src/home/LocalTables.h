#pragma once

namespace GameCore {
class BaseTable;
}

// What this device keeps of the game.
namespace LocalTables {
// A damaged file leaves its table empty, and marked: the server still has the rows.
bool Load(GameCore::BaseTable& table);

bool LoadPlayer();           // anew, with the preferences and the account. False for somebody who has no farm yet
bool LoadLocalMasterData();  // false when a file is damaged: then all must be downloaded
void LoadLocalUserData();
}
