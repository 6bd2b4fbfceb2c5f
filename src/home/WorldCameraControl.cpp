/*
 * Moves the camera of a home between two states: free, where a drag turns it within limits, and
 * zoomed, where it stands before one slug with a panel open. A tap goes through Touch to ZoomIn,
 * which notes slug and panel, fades the other slugs and flies there. ZoomOut flies back to the
 * place noted in OnStart, and LeaveSlug clears the state on arrival. SwitchMoveCamera goes from
 * one zoom straight to the next.
 */
#include "home/WorldCameraControl.h"

#include <algorithm>
#include <array>

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/Input.h"
#include "engine/Tween.h"
#include "engine/space/Camera.h"
#include "engine/ui/Canvas.h"
#include "framework/ExNumber.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/TouchManager.h"
#include "racer/GameRacerView.h"
#include "racer/RacerModelPresenter.h"
#include "racer/UserRacerGameObjectUtil.h"
#include "ui/BackKey.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<WorldCameraControl> kType;

constexpr float kTurnSpeed = 1.1f / 30;  // degrees for each unit of the window
constexpr float kZoomSeconds = 0.5f, kReturnSeconds = 0.8f;
constexpr Vector3 kZoomAngles{13, 0, 0};

// How far it can turn to either side, by the size of the home.
float FindFieldAngle(const std::string& world)
{
    constexpr std::array kFarm{0, 7, 14, 14, 18}, kStable{0, 7, 14, 16, 23};
    const auto angle = [](const std::array<int, 5>& angles, int size) {
        // Sizes outside 1 to 4 use the first entry, 0 degrees, so the camera cannot turn. A farm
        // of size 3 allows 14 to either side.
        return static_cast<float>(angles[size > 0 && size < 5 ? static_cast<std::size_t>(size) : 0]);
    };
    if (world.find("Garden") != world.npos) return angle(kFarm, UserModel::Player()->GrasslandId());
    if (world.find("Training") != world.npos) return angle(kStable, UserModel::Player()->StableId());
    return 0;
}

// The camera's place relative to a slug: lower for foals and racers.
Vector3 ViewOf(const UserRacerEntity& racer)
{
    const RacerClassEnum type = racer.RacerClassType();
    const float lower = type == RacerClassEnum::CHILD ? 0.5f : ExRacerClassEnum::IsRacer(type) ? 0.3f : 0;
    // A foal is seen from a height of 1.5, a racer from 1.7, any other slug from 2.
    return {0, 2 - lower, -4};
}

Row<UserRacerEntity> RacerOf(Handle<Object> slug)
{
    // Relies on the slug's object being named with its id; ZoomIn uses the same rule to find the
    // object for a row.
    return UserRacerModel::Get()->FindById(ExNumber::ToInt(slug->Name(), 0));
}

bool IsHomeInSight() { return !LevelManager2::Instance()->ExistChildInStackObject() && MayGoBack(); }
}

void WorldCameraControl::OnStart()
{
    _fieldAngleMax = FindFieldAngle(Host()->Root()->Name());
    _initPosition = Host()->WorldPosition();
    _initRotate = Host()->EulerAngles();

    // -1 stands for no drag, and a pair that contains it is dropped. Otherwise a new touch would
    // turn the camera by its distance from the last one.
    Watch(this, [] { return Input::IsHeld() && IsHomeInSight() ? Input::Position().x : -1; })
        .Pairwise()
        .Where([this](const auto& way) { return !_isZoom && way.first >= 0 && way.second >= 0; })
        .Subscribe(this, [this](const auto& way) { Turn(way.second - way.first); });
    TouchManager::OnTouchGameObjectAsObservable()
        .Where([this](Handle<Object> object) {
            // _touchedGameObject stays set until the flight back has ended, so no other slug can
            // be picked on the way.
            return IsHomeInSight() && !FadeManager::IsFading().Value() && !_touchedGameObject && object &&
                   object->Get<RacerModelPresenter>();
        })
        .Subscribe(this, [this](Handle<Object> slug) { Touch(slug); });
    // The HUD follows the flag, so ZoomIn and LeaveSlug need not switch it themselves.
    Watch(this, [this] { return _isZoom; }).Subscribe(this, [](bool isZoom) { SetActiveHUD(!isZoom); });
}

void WorldCameraControl::Turn(float way)
{
    Vector3 angles = Host()->EulerAngles();
    // Takes 350 degrees as -10. Without this the clamp would throw a camera turned slightly to one
    // side over to the limit of the other.
    const float now = angles.y >= 180 ? angles.y - 360 : angles.y;
    // A drag of 300 units turns it by 300 * 1.1 / 30 = 11 degrees, against the finger.
    angles.y = std::clamp(now - way * kTurnSpeed, -_fieldAngleMax, _fieldAngleMax);
    Host()->SetEulerAngles(angles);
}

void WorldCameraControl::Touch(Handle<Object> slug)
{
    if (const auto racer = RacerOf(slug)) ZoomIn(racer);
}

void WorldCameraControl::ZoomIn(const Row<UserRacerEntity>& targetRacer,
                                Handle<Object> (*createPanel)(const Row<UserRacerEntity>&))
{
    const auto slug = UserRacerGameObjectUtil::Get(std::to_string(targetRacer->Id()));
    if (!slug) return;
    GlobalValue::selectedRacerId = targetRacer->Id();
    const auto panel = createPanel(targetRacer);
    // The state changes only below this check, so without a panel the camera stays free and where
    // it is.
    if (!panel) return MainView::SetActiveUserExtensionUI(true);
    _zoomUiGameObject = panel;
    _touchedGameObject = slug;
    _isZoom = true;
    for (const auto& other : UserRacerGameObjectUtil::Get()) GameRacerView::SetSlugFade(other, slug);
    FlyTo(slug->WorldPosition() + ViewOf(*targetRacer), kZoomAngles, kZoomSeconds, nullptr);
}

void WorldCameraControl::SwitchMoveCamera()
{
    // The old panel must go first, as ZoomIn overwrites the handle to it. The slugs are shown
    // again because ZoomIn fades them anew around the next one.
    if (_zoomUiGameObject) _zoomUiGameObject->DestroyNow();
    ShowAllSlugs();
    ZoomIn(UserRacerModel::Get()->FindSelectRacerById());
}

void WorldCameraControl::ZoomOut()
{
    LevelManager2::Instance()->ClearLastStackObject(1);
    if (_zoomUiGameObject) _zoomUiGameObject->DestroyNow();  // a tap of this very frame must not go on with the slug
    ShowAllSlugs();
    MainView::SetActiveUserExtensionUI(true);
    FlyTo(_initPosition, _initRotate, kReturnSeconds, [this] { LeaveSlug(); });
}

void WorldCameraControl::LeaveSlug()
{
    _touchedGameObject = _zoomUiGameObject = nullptr;
    GlobalValue::selectedRacerId = 0;
    _isZoom = false;
}

void WorldCameraControl::FlyTo(Vector3 place, Vector3 angles, float seconds, std::function<void()> onArrival)
{
    const auto flight = Tween::Sequence(Host())
                            .Then(Tween::EulerAngles(Host(), angles, seconds))
                            .With(Tween::WorldPosition(Host(), place, seconds));
    // ZoomIn passes no callback, as its state is already set before the flight.
    if (onArrival) flight.OnComplete(std::move(onArrival));
}

void WorldCameraControl::ShowAllSlugs()
{
    for (const auto& slug : UserRacerGameObjectUtil::Get()) GameRacerView::SetSlugAlpha(slug, 1);
}

void WorldCameraControl::SetActiveHUD(bool active)
{
    for (const auto& hud : App::Current().stage().FindAllByTag("HUD"))
        if (const auto canvas = hud->Get<Canvas>()) canvas->SetEnabled(active);
}
