#pragma once

#include "framework/Singleton.h"
#include "ui/WorldLoader.h"

// Leads from one world to the next, behind the dark plane.
class WorldLevelManager : public Singleton<WorldLevelManager>, public WorldLoader {
public:
    void ExecuteLoadTitle() override { Start(LoadTitle()); }
    void ExecuteReLoadTitle() override { Start(ReLoadTitle()); }
    void ExecuteLoadTitleAndDeleteAllData() override { Start(LoadTitleAndDeleteAllData()); }
    ::CurrentSceneEnum CurrentSceneEnum() const override { return _currentSceneEnum; }

private:
    Routine LoadTitle();
    Routine ReLoadTitle();
    Routine LoadTitleAndDeleteAllData();
    Routine LoadTitleWorld();
    Routine BackToTitle();

    static const Finder kFinder;

    ::CurrentSceneEnum _currentSceneEnum = ::CurrentSceneEnum::Boot;
};
