#pragma once

#include "framework/SceneEnum.h"

// What leads to the title, for those who must not know the worlds: WorldLevelManager, which loads them all.
class WorldLoader {
public:
    inline static WorldLoader& (*Get)();

    virtual void ExecuteLoadTitle() = 0;
    virtual void ExecuteReLoadTitle() = 0;                  // after an error
    virtual void ExecuteLoadTitleAndDeleteAllData() = 0;    // the player lives on another phone now
    virtual ::CurrentSceneEnum CurrentSceneEnum() const = 0;

protected:
    ~WorldLoader() = default;
};
