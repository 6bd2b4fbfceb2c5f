#pragma once

#include "framework/Singleton.h"

// Part of the first scene. Keeps its parent object across scenes. Its end clears the cached data of the player.
class GameManager : public Singleton<GameManager> {
public:
    void OnCreate() override;
    void OnDestroy() override;
};
