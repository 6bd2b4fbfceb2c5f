#include "data/CourseShapeModel.h"
#include "data/UserHoldRaceModel.h"
#include "engine/App.h"
#include "engine/StreamSources.h"
#include "engine/space/Camera.h"
#include "framework/ExGameObject.h"
#include "framework/ExLoader.h"
#include "framework/state/GameDataManager.h"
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
constexpr double kTitleSeconds = 1.5, kBeforeScreen = 1.2;
}

// Only loads the world of the entered race: the caller fades out and in.
Routine WorldLevelManager::LoadPaddockWorld()
{
    AssetBundleManager::ClearAllAssetBundle();
    co_await LoadSceneAssetBundle(
        PaddockCourseView::GetPaddockSceneName(UserHoldRaceModel::Get()->First()->RaceCourseWeatherType()));
    _currentSceneEnum = ::CurrentSceneEnum::Other;
}

// The card is opened first, because it loads the field. The player sees it after the paddock.
Routine WorldLevelManager::LoadRaceCard(std::function<void()> openCard)
{
    co_await LeaveWorld();
    LevelManager2::Instance()->ClearAllUI();
    openCard();
    co_await ShowPaddock(true);
}

// On the way to the card: with a title, and over after the last slug. Later visits last until the player leaves.
Routine WorldLevelManager::ShowPaddock(bool isOnTheWayToTheCard)
{
    GameDataManager::Instance()->isForcePaddock = isOnTheWayToTheCard;
    GameDataManager::Instance()->_selectPaddockRacer = GameRacerModel::Get()->FindById(1);
    co_await LoadPaddockWorld();
    LevelManager2::Instance()->SetActiveLastStackObject(false);
    if (isOnTheWayToTheCard) {
        const auto title = ExLoader::Instantiate("Prefabs/Paddock/Paddock_Title");
        Timer(kTitleSeconds).Subscribe(title, [title] { title->Destroy(); });
        ComeToLight();
        co_await Seconds(kBeforeScreen);
    }
    RaceView::CreatePaddockUI();
    if (!isOnTheWayToTheCard) ComeToLight();
}

Routine WorldLevelManager::VisitPaddock()
{
    co_await LeaveWorld();
    CommentaryManager::Instance()->ShowWindow(false);
    co_await ShowPaddock(false);
}

// Closes the paddock above the card. `speak` is called once the card can be seen.
Routine WorldLevelManager::ReturnToRaceCard(std::function<void()> speak)
{
    co_await LeaveWorld();
    GameDataManager::Instance()->isForcePaddock = false;
    LevelManager2::Instance()->ClearLastStackObject(1);
    CommentaryManager::Instance()->ShowWindow(false);
    ComeToLight();
    speak();
}

// Leaves the screen dark: the race itself fades in.
Routine WorldLevelManager::LoadRace()
{
    LoadingManager::Instance()->Show(LoadingManager::ShowType::FadeParallel);
    co_await LeaveWorld();
    co_await LoadRaceWorld();
    LevelManager2::Instance()->ClearAllUI();
    RaceView::CreateRaceSceneUI();
}

// Sets up the course and the states of the race first: the world's objects use them from their first frame on.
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

// Shows the result before the course, without its slugs and with a camera of its own.
Routine WorldLevelManager::LoadRaceResultRoutine()
{
    co_await FadeManager::Instance()->ExecuteFadeOut();
    const auto race = UserHoldRaceModel::Get()->First();
    const auto racers = App::Current().stage().Find("Racer");
    if (racers) {
        racers->SetActive(false);
        const auto player = GameRacerModel::Get()->FindPlayer();  // a battle's slug may be gone from UserRacerModel
        ExGameObject::SafeDestroy(App::Current().stage().Find(std::to_string(player->racerId())));  // its name plate
        for (const auto& camera : App::Current().stage().FindComponents<Camera>()) camera->Host()->SetActive(false);
    } else {
        co_await LoadRaceWorld();
    }
    // Course only paints what lies around the racers, and they may be at the start or far beyond the goal.
    for (const auto& racer : GameRacerModel::Get()->FindAll())
        racer->presentPosition.x = GameDataManager::Instance()->_goalPosition;
    const int place = race->MasterRaceCard()->RacecoursePlaceEntity()->Id();
    ExLoader::Instantiate("Prefabs/RaceResultCamera/RaceResultCamera_" + std::to_string(place));
    LevelManager2::Instance()->ClearChildRootObject();
    co_await NextFrame();
    RaceView::CreateRaceResultUI();
    co_await ComeToLight();
}
