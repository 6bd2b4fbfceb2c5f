#include "data/CourseShapeModel.h"
#include "data/UserHoldRaceModel.h"
#include "engine/App.h"
#include "engine/space/Camera.h"
#include "framework/ExGameObject.h"
#include "framework/ExLoader.h"
#include "framework/GameDataManager.h"
#include "net/AssetBundleManager.h"
#include "race/presentation/RaceCommentaryPhaseStateProcessor.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/sim/GameRacerModel.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecoursePlaceModel.h"
#include "ui/CommentaryManager.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ui/LoadingManager.h"
#include "ways/GameRaceCourseView.h"
#include "ways/PaddockCourseView.h"
#include "ways/RaceView.h"
#include "ways/WorldLevelManager.h"

namespace {
constexpr double kTitleSeconds = 1.2;
}

// The worlds of the race that the player has entered. The screens around it lead through the dark.
Routine WorldLevelManager::LoadPaddockWorld()
{
    AssetBundleManager::ClearAllAssetBundle();
    co_await LoadSceneAssetBundle(
        PaddockCourseView::GetPaddockSceneName(UserHoldRaceModel::Get()->First()->RaceCourseWeatherType()));
    _currentSceneEnum = ::CurrentSceneEnum::Other;
}

// The card brings the field, so it comes first; the player sees it after the paddock.
Routine WorldLevelManager::LoadRaceCard(std::function<void()> openCard)
{
    co_await LeaveWorld();
    LevelManager2::Instance()->ClearAllUI();
    openCard();
    co_await ShowPaddock(true);
}

// Who comes to look again can leave at any time; on the way to the card there is a title, and everybody is introduced once.
Routine WorldLevelManager::ShowPaddock(bool isOnTheWayToTheCard)
{
    GameDataManager::Instance()->isForcePaddock = isOnTheWayToTheCard;
    GameDataManager::Instance()->_selectPaddockRacer = GameRacerModel::Get()->FindById(1);
    co_await LoadPaddockWorld();
    LevelManager2::Instance()->SetActiveLastStackObject(false);
    if (isOnTheWayToTheCard) {
        const auto title = ExLoader::Instantiate("Prefabs/Paddock/Paddock_Title");
        ComeToLight();
        co_await Seconds(kTitleSeconds);
        title->Destroy();
    }
    RaceView::CreatePaddockUI();
    ComeToLight();
}

Routine WorldLevelManager::VisitPaddock()
{
    co_await LeaveWorld();
    CommentaryManager::Instance()->ShowWindow(false);
    co_await ShowPaddock(false);
}

// The card lies below the paddock. Its jockey speaks once it can be read.
Routine WorldLevelManager::ReturnToRaceCard(std::function<void()> speak)
{
    co_await LeaveWorld();
    GameDataManager::Instance()->isForcePaddock = false;
    LevelManager2::Instance()->ClearLastStackObject(1);
    CommentaryManager::Instance()->ShowWindow(false);
    ComeToLight();
    speak();
}

// The race brings itself to light, when all stand in the gate.
Routine WorldLevelManager::LoadRace()
{
    LoadingManager::Instance()->Show(LoadingManager::ShowType::FadeParallel);
    co_await LeaveWorld();
    co_await LoadRaceWorld();
    LevelManager2::Instance()->ClearAllUI();
    RaceView::CreateRaceSceneUI();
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
        const auto player = GameRacerModel::Get()->FindPlayer();  // who ran a battle may have left the farm since
        ExGameObject::SafeDestroy(App::Current().stage().Find(std::to_string(player->racerId())));  // its name
        for (const auto& camera : App::Current().stage().FindComponents<Camera>()) camera->Host()->SetActive(false);
    } else {
        co_await LoadRaceWorld();
    }
    // Only what lies around the field is painted. It may not have run yet, or its winner be far beyond the goal.
    for (const auto& racer : GameRacerModel::Get()->FindAll())
        racer->presentPosition.x = GameDataManager::Instance()->_goalPosition;
    const int place = race->MasterRaceCard()->RacecoursePlaceEntity()->Id();
    ExLoader::Instantiate("Prefabs/RaceResultCamera/RaceResultCamera_" + std::to_string(place));
    LevelManager2::Instance()->ClearChildRootObject();
    co_await NextFrame();
    RaceView::CreateRaceResultUI();
    co_await ComeToLight();
}
