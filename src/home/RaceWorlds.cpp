#include "data/CourseShapeModel.h"
#include "data/UserHoldRaceModel.h"
#include "engine/App.h"
#include "engine/space/Camera.h"
#include "framework/ExGameObject.h"
#include "framework/ExLoader.h"
#include "home/WorldLevelManager.h"
#include "net/AssetBundleManager.h"
#include "race/presentation/RaceCommentaryPhaseStateProcessor.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/scene/GameRaceCourseView.h"
#include "raceflow/PaddockCourseView.h"
#include "raceflow/RaceView.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecoursePlaceModel.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"

// The worlds of the race that the player has entered. The screens around it lead through the dark.
Routine WorldLevelManager::LoadPaddockWorld()
{
    AssetBundleManager::ClearAllAssetBundle();
    co_await LoadSceneAssetBundle(
        PaddockCourseView::GetPaddockSceneName(UserHoldRaceModel::Get()->First()->RaceCourseWeatherType()));
    _currentSceneEnum = ::CurrentSceneEnum::Other;
}

// Built from the blocks of its course. What stands in it follows the race from its first frame on, and the last one may
// have ended anywhere.
Routine WorldLevelManager::LoadRaceWorld()
{
    CourseShapeModel::Get()->InitializeCourseShape(UserHoldRaceModel::Get()->First()->MasterRacecourseInfoList());
    RaceStateProcessor::Initialize();
    RaceCommentaryPhaseStateProcessor::Initialize();
    co_await LoadSceneAssetBundle(GameRaceCourseView::RaceCourseSceneName());
    _currentSceneEnum = ::CurrentSceneEnum::Other;
}

Routine WorldLevelManager::LoadVictoryWorld()
{
    co_await LoadSceneAssetBundle(
        GameRaceCourseView::GetVictorySceneName(UserHoldRaceModel::Get()->First()->RaceCourseWeatherType()));
    _currentSceneEnum = ::CurrentSceneEnum::Other;
}

// The course without its slugs, seen by a camera of its own.
Routine WorldLevelManager::LoadRaceResultRoutine()
{
    co_await FadeManager::Instance()->ExecuteFadeOut();
    const auto race = UserHoldRaceModel::Get()->First();
    const auto racers = App::Current().stage().Find("Racer");
    if (racers) {
        racers->SetActive(false);
        ExGameObject::SafeDestroy(App::Current().stage().Find(std::to_string(race->PlayerRacer()->Id())));  // its name
        for (const auto& camera : App::Current().stage().FindComponents<Camera>()) camera->Host()->SetActive(false);
    } else {
        co_await LoadRaceWorld();
    }
    const int place = race->MasterRaceCard()->RacecoursePlaceEntity()->Id();
    ExLoader::Instantiate("Prefabs/RaceResultCamera/RaceResultCamera_" + std::to_string(place));
    LevelManager2::Instance()->ClearChildRootObject();
    co_await NextFrame();
    RaceView::CreateRaceResultUI();
    co_await ComeToLight();
}
