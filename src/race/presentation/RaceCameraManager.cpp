#include "race/presentation/RaceCameraManager.h"

#include <cmath>

#include "data/CourseShapeModel.h"
#include "data/UserHoldRaceModel.h"
#include "engine/App.h"
#include "engine/StreamSources.h"
#include "engine/Templates.h"
#include "engine/Time.h"
#include "framework/enums/RacecourseEnums.h"
#include "framework/state/GameDataManager.h"
#include "framework/touch/ExCustomTrigger.h"
#include "race/course/Course.h"
#include "race/course/TurfVisionRenderedChecker.h"
#include "race/presentation/FollowTargetByRace.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/sim/GameRacerModel.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecourseModel.h"
#include "store/master/MasterRacecoursePlaceModel.h"
#include "ui/FadeManager.h"

namespace {
const ComponentType<RaceCameraManager> kType;

constexpr float kStopReady = 25, kReplayStopReady = 3;  // metres before the goal
constexpr double kStartSeconds = 3, kReplaySeconds = 5;
constexpr double kComingSeconds = 0.4;  // the screen stays dark until the first racers are near the line
constexpr float kFadeInSeconds = 0.2f;

// Where the start camera looks, and where it stands: inside or outside the course. The gate is as wide as twelve slugs.
constexpr Vector2 kGate{0.2f, 8.3f}, kInsideStart{9.2f, -10.7f}, kOutsideStart{9.2f, 27.3f};
constexpr Vector3 kGateHeight(0, 2.9f, 0), kStartHeight(0, 7.9f, 0), kHead(0, 1.5f, 0);
constexpr float kFirstTurn = 0.1f, kLastTurn = 6, kTurnSeconds = 2;

RaceCameraEnum CameraOf(const Row<CourseShapeEntity>& block)
{
    return static_cast<RaceCameraEnum>(block->CameraPatternId());
}

// The template of the fixed cameras. Each racecourse has its own, and another one for its outer course.
std::string StandingCameras()
{
    const auto card = UserHoldRaceModel::Get()->First()->MasterRaceCard();
    const bool isOuter = card->RacecourseEntity()->InOutId() == static_cast<int>(RacecourseInOutEnum::Out);
    const std::string place = std::to_string(card->RacecoursePlaceEntity()->Id());
    return "Prefabs/ForRaceScene/Cameras/FixedAndPanCameraRig_0_" + place + (isOuter ? "_Out" : "");
}

bool IsFixedAndPan(RaceCameraEnum camera)
{
    return camera >= RaceCameraEnum::FixedAndPanCamera_0 && camera <= RaceCameraEnum::FixedAndPanCamera_9;
}
}

Handle<RaceCameraManager> RaceCameraManager::Find()
{
    return App::Current().stage().FindComponent<RaceCameraManager>();
}

void RaceCameraManager::FollowRace()
{
    Templates::Load(StandingCameras())->Clone(Host());
    const auto film = Host()->FindDescendant("TurfVisionCamera");
    const auto screen = App::Current().stage().FindComponent<TurfVisionRenderedChecker>();
    if (film && screen) screen->camera = film->Get<Camera>();
    Start(CameraSequence());
    RestAtGoal(kStopReady);
}

// Keeps the live camera if the rig has no such camera.
void RaceCameraManager::Show(RaceCameraEnum camera)
{
    const auto wanted = Host()->FindDescendant(NameOf(camera));
    if (!wanted) return;
    if (CurrentCamera) CurrentCamera->Host()->Parent()->SetActive(false);
    wanted->Parent()->SetActive(true);
    CurrentCamera = wanted->Get<Camera>();
}

void RaceCameraManager::DisableAllRaceCamera()
{
    for (const auto& camera : Host()->GetBelow<Camera>()) camera->SetEnabled(false);
}

// First the start camera; then each block of the course names the camera that films it.
Routine RaceCameraManager::CameraSequence()
{
    Show(RaceCameraEnum::StartCamera);
    Start(LookAtStart());
    co_await RaceStateProcessor::Reached(RaceStateEnum::Started);
    co_await Seconds(kStartSeconds);
    Watch(this, [] { return CameraOf(GameRacerModel::Get()->FindFirstRacer()->CurrentCourseShape()); })
        .Where([] { return RaceStateProcessor::Value() < RaceStateEnum::Replay; })
        .Subscribe(this, [this](RaceCameraEnum camera) { Start(SwitchRaceCamera(camera)); });
}

// Films the start from the side on which the first block's camera stands, then turns after the leader.
Routine RaceCameraManager::LookAtStart()
{
    using enum RaceCameraEnum;
    const auto course = Course::Find();
    const auto first = CameraOf(CourseShapeModel::Get()->FindByBlockId(1));
    const bool isInside = first == FollowInCamera || first == InSwitchCamera;
    const auto camera = CurrentCamera;
    camera->Host()->SetWorldPosition(course->At(isInside ? kInsideStart : kOutsideStart) + kStartHeight);
    camera->Host()->TurnTo(course->At(kGate) + kGateHeight);

    co_await RaceStateProcessor::Reached(RaceStateEnum::Started);
    for (float time = 0; CurrentCamera == camera; time += Time::Delta()) {
        const float part = std::min(time / kTurnSeconds, 1.0f), speed = std::lerp(kFirstTurn, kLastTurn, part * part);
        const Vector3 leader = course->At(GameRacerModel::Get()->FindFirstRacer()->presentPosition) + kHead;
        camera->Host()->TurnTo(leader, std::min(speed * Time::Delta(), 1.0f));
        co_await NextFrame();
    }
}

// A fixed camera takes over with a delay, when the field is near, unless the player has skipped ahead meanwhile.
Routine RaceCameraManager::SwitchRaceCamera(RaceCameraEnum camera)
{
    const auto race = GameDataManager::Instance();
    const bool wasSkipped = race->isSkipped;
    if (IsFixedAndPan(camera)) co_await Seconds(ExRaceCameraEnum::GetFixedAndPanCamera0Timer());
    if (race->isSkipped == wasSkipped) Show(camera);
}

// Once the leader is that near to the goal, the live camera may stop there.
void RaceCameraManager::RestAtGoal(float metresBefore)
{
    Watch(this, [=] {
        const float run = GameRacerModel::Get()->FindFirstRacer()->presentPosition.x;
        return run >= GameDataManager::Instance()->_goalPosition - metresBefore;
    }).Where([](bool isNear) { return isNear; }).First().Subscribe(this, [this] {
        const auto follow = CurrentCamera->Host()->GetInParents<FollowTargetByRace>();
        if (follow) follow->IsReadyStopCamera = true;
    });
}

void RaceCameraManager::SetFollowCameraTarget(int ranking)
{
    const std::string& live = CurrentCamera->Host()->Name();
    if (live != NameOf(RaceCameraEnum::InSwitchCamera) && live != NameOf(RaceCameraEnum::OutSwitchCamera)) return;
    CurrentCamera->Host()->GetInParents<FollowTargetByRace>()->SetTarget(ranking);
}

Routine RaceCameraManager::SkipCameraRoutine()
{
    Show(RaceCameraEnum::StraightCamera);
    co_return;
}

Routine RaceCameraManager::ReplayCameraRoutine()
{
    Show(RaceCameraEnum::ReplayCamera);
    co_await Seconds(kComingSeconds);
    co_await FadeManager::Instance()->FadeIn(kFadeInSeconds);
    RestAtGoal(kReplayStopReady);
    co_await FirstOf({Timer(kReplaySeconds), ExCustomTrigger::OnScreenTouch(this).AsUnit()});
    co_await FadeManager::Instance()->FadeOut(SortingOrderEnum::FadePlane);
}
