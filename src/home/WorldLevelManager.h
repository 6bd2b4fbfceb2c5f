#pragma once

#include "data/UserRacerEntity.h"
#include "framework/Singleton.h"
#include "ui/WorldLoader.h"

// Leads from one world to the next, behind the dark plane.
class WorldLevelManager : public Singleton<WorldLevelManager>, public WorldLoader {
public:
    using Racer = Row<UserRacerEntity>;

    void ExecuteLoadTitle() override { Start(LoadTitle()); }
    void ExecuteReLoadTitle() override { Start(ReLoadTitle()); }
    void ExecuteLoadTitleAndDeleteAllData() override { Start(LoadTitleAndDeleteAllData()); }
    ::CurrentSceneEnum CurrentSceneEnum() const override { return _currentSceneEnum; }

    // The two homes. The camera flies to `zoomTargetRacer`, if there is one.
    void ExecuteLoadGarden(Racer zoomTargetRacer, bool isActivateFooterUI, bool isActivateHeaderUI,
                           bool isActivateRootObjectCanvas, bool isSlugOver)
    {
        Start(LoadGardenRoutine(zoomTargetRacer, isActivateFooterUI, isActivateHeaderUI, isActivateRootObjectCanvas,
                                isSlugOver));
    }
    void ExecuteLoadTraining(Racer zoomTargetRacer, bool isSlugOver)
    {
        Start(LoadTrainingRoutine(zoomTargetRacer, isSlugOver));
    }
    void ExecuteLoadBirthWorld();
    void ExecuteLoadFeed() { Start(LoadFeedRoutine()); }              // the meal of the selected slug
    void ExecuteLoadFeedEffect() { Start(LoadLoadFeedEffectRoutine()); }  // and what it has done

    // What a home has to say when it is there.
    Routine ShowLoginBonusRoutine();
    Routine SlugOverRoutine();  // more slugs than the farm or the camp has room for

private:
    Routine LoadTitle();
    Routine ReLoadTitle();
    Routine LoadTitleAndDeleteAllData();
    Routine LoadTitleWorld();
    Routine BackToTitle();

    Routine LoadGardenRoutine(Racer zoomTargetRacer, bool hasFooter, bool hasHeader, bool hasCanvas, bool isSlugOver);
    Routine LoadTrainingRoutine(Racer zoomTargetRacer, bool isSlugOver);
    Routine LoadFeedRoutine();
    Routine LoadLoadFeedEffectRoutine();
    Routine LoadGardenWorld();
    Routine LoadTrainingWorld();
    Routine LoadSceneAssetBundle(std::string loadWorldName);
    void ClearAssetBundleNotT_G();
    Routine LeaveWorld();
    Routine ShowHome(Racer zoomTargetRacer, bool isSlugOver);

    static const Finder kFinder;

    ::CurrentSceneEnum _currentSceneEnum = ::CurrentSceneEnum::Boot;
    std::string _sceneFilePath, _ligthmapFilePath;  // of the world that stands
};
