#pragma once

#include "data/UserRacerEntity.h"
#include "framework/Singleton.h"
#include "framework/enums/ExhaustionRecoveryEnum.h"
#include "framework/enums/TrainingEnums.h"
#include "ui/CanvasTemplate.h"
#include "ui/WorldLoader.h"

// Changes the world while the screen is dark. A way is a routine that leads to another world; a new one stops the last.
// The ways to the homes are in Homes.cpp, those to races in RaceWorlds.cpp, the others in OtherWorlds.cpp.
class WorldLevelManager : public Singleton<WorldLevelManager>, public WorldLoader {
public:
    using Racer = Row<UserRacerEntity>;

    void ExecuteLoadTitle() override { Go(LoadTitle()); }
    void ExecuteReLoadTitle() override { Go(ReLoadTitle()); }
    void ExecuteLoadTitleAndDeleteAllData() override { Go(LoadTitleAndDeleteAllData()); }
    ::CurrentSceneEnum CurrentSceneEnum() const override { return _currentSceneEnum; }

    // ---- The two homes. The camera flies to `zoomTargetRacer`, if there is one
    void ExecuteLoadGarden(Racer zoomTargetRacer = nullptr, bool isSlugOver = false)
    {
        Go(GoHome(EnterGarden(), zoomTargetRacer, isSlugOver));
    }
    void ExecuteLoadTraining(Racer zoomTargetRacer = nullptr, bool isSlugOver = false)
    {
        Go(GoHome(EnterTrainingCamp(), zoomTargetRacer, isSlugOver));
    }
    void ExecuteGachaReturnToHome() { Go(ReturnFromLottery()); }  // and to the screen that led to the lottery

    // ---- Choices for one racer, in the camp
    void ExecuteLoadFeed();  // the meal of the selected one
    void ExecuteLoadExhaustion(Racer zoomTargetRacer);
    void ExecuteLoadFeedEffect() { Go(LoadFeedEffect()); }  // what the meal has done

    // ---- Worlds that the player passes through: a row of OtherWorlds.cpp each
    struct OtherWorld {
        std::string scene;
        std::string music;
        std::function<void()> openScreen;  // runs in the new world
        bool fadesIn = true;               // else the screen does, when it is ready

        void operator()() const { Instance()->Go(Instance()->LoadOtherWorld(*this)); }
    };
    static const OtherWorld ExecuteLoadBirthWorld, ExecuteLoadGachaWorld, ExecuteLoadEnergyRecoveryWorld,
        ExecuteLoadExhibitionRoom, ExecuteLoadEndingWorld, ExecuteLoadRetireWorldReturnToGarden,
        ExecuteLoadRetireWorldReturnToTraining, ExecuteLoadSellingWorldReturnToGarden,
        ExecuteLoadSellingWorldReturnToTraining;
    void ExecuteLoadRestWorld(ExhaustionRecoveryEnum recovery);
    void ExecuteLoadTrainingAnimation(TrainingCourseMaterialEnum course);

    // ---- Races
    // The card of the race that the player has entered
    void ExecuteLoadRaceCard(std::function<void()> openCard) { Go(LoadRaceCard(std::move(openCard))); }
    void ExecuteVisitPaddock() { Go(VisitPaddock()); }  // from that card
    void ExecuteReturnToRaceCard(std::function<void()> speak) { Go(ReturnToRaceCard(std::move(speak))); }
    void ExecuteLoadRace() { Go(LoadRace()); }
    void ExecuteLoadRaceResult() { Go(LoadRaceResultRoutine()); }

    // ---- Steps, from which other classes build ways of their own
    void Go(Routine way);
    void OfferTitleOnFailure(Running way);  // only if `way` fails while the screen is dark
    Running ComeToLight();
    Routine EnterGarden();  // with its screens and its slugs
    Routine EnterTrainingCamp();
    Routine LoadOverCamp(Racer racer, std::function<void()> openScreen);  // a choice for that one
    Routine LeaveWorld();
    Routine LoadGardenWorld();
    Routine LoadTrainingWorld();
    Routine LoadPaddockWorld();
    Routine ShowPaddock(bool isOnTheWayToTheCard);  // over the card that lies on the stack
    Routine LoadRaceWorld();
    Routine LoadVictoryWorld();
    Routine LoadRaceResultRoutine();

    static void PlayCampMusic();

    // ---- Messages when a home has opened
    Routine ShowLoginBonusRoutine();
    Routine SlugOverRoutine();  // more slugs than the farm or the camp has room for

private:
    Routine LoadTitle();
    Routine ReLoadTitle();
    Routine LoadTitleAndDeleteAllData();
    Routine LoadTitleWorld();
    Routine BackToTitle();

    Routine EnterHome(Routine (WorldLevelManager::*loadWorld)(), CanvasTemplate screen, Routine (*spawnSlugs)());
    Routine GoHome(Routine enter, Racer zoomTargetRacer, bool isSlugOver);
    Routine ReturnFromLottery();
    Routine LoadFeedEffect();
    Routine LoadRaceCard(std::function<void()> openCard);
    Routine VisitPaddock();
    Routine ReturnToRaceCard(std::function<void()> speak);
    Routine LoadRace();
    Routine LoadOtherWorld(OtherWorld world);
    Routine LoadSceneAssetBundle(std::string loadWorldName);
    void ClearAssetBundleNotT_G();

    ::CurrentSceneEnum _currentSceneEnum = ::CurrentSceneEnum::Boot;
    std::string _sceneFilePath, _lightmapFilePath;  // of the current world
    Running _way, _fade;
};
