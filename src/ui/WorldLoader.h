#pragma once

#include "framework/SceneEnum.h"

// What leads to the title, for those who must not know the worlds: WorldLevelManager, which loads them all.
class WorldLoader {
public:
    static WorldLoader& Get() { return find(); }

    virtual void ExecuteLoadTitle() = 0;
    virtual void ExecuteReLoadTitle() = 0;                  // after an error
    virtual void ExecuteLoadTitleAndDeleteAllData() = 0;    // the player lives on another phone now
    virtual ::CurrentSceneEnum CurrentSceneEnum() const = 0;

protected:
    ~WorldLoader() = default;
    struct Finder {
        explicit Finder(WorldLoader& (*finder)()) { find = finder; }
    };

private:
    inline static WorldLoader& (*find)();
};
