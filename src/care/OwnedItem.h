#pragma once

class MasterItemEntity;

// Whether the player has one of these: bought, or for a while.
bool IsOwned(const MasterItemEntity& item);
