#pragma once

#include "framework/enums/SceneEnum.h"

// The part of WorldLevelManager that lower rooms need: they must not include it.
class WorldLoader {
public:
    inline static WorldLoader& (*Get)();

    virtual void ExecuteLoadTitle() = 0;
    virtual void ExecuteReLoadTitle() = 0;                  // after an error
    virtual void ExecuteLoadTitleAndDeleteAllData() = 0;    // the account was moved to another device
    virtual ::CurrentSceneEnum CurrentSceneEnum() const = 0;

protected:
    ~WorldLoader() = default;
};
