#include "data/UserHoldRaceModel.h"
#include "engine/App.h"
#include "engine/space/Camera.h"
#include "framework/ExGameObject.h"
#include "framework/ExLoader.h"
#include "home/WorldLevelManager.h"
#include "net/AssetBundleManager.h"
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

Routine WorldLevelManager::LoadRaceWorld()
{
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
    constexpr auto kCamera = "Prefabs/RaceResultCamera/RaceResultCamera";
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
    const auto view = ExLoader::Instantiate(kCamera + ("_" + std::to_string(place)));
    if (race->RaceCourseWeatherType() == RacecourseWeatherEnum::Rainy)
        ExLoader::Instantiate(std::string(kCamera) + "EffectRain")->SetParent(view->GetBelow<Camera>().at(0)->Host(), false);
    LevelManager2::Instance()->ClearChildRootObject();
    co_await NextFrame();
    RaceView::CreateRaceResultUI();
    co_await ComeToLight();
}
