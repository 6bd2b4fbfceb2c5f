#pragma once

#include "framework/Singleton.h"

// Stands in the first scene, and keeps what it stands below through all others. With it the game forgets the player.
class GameManager : public Singleton<GameManager> {
public:
    void OnCreate() override;
    void OnDestroy() override;
};
