/*
 * Slides a small picture of the whole field in and out. From Ready on, each change of WantedCamera
 * stops the running slide and starts Show, with the new camera or with null to hide the picture.
 */
#include "race/presentation/RaceDistanceViewPresenter.h"

#include "data/CourseShapeModel.h"
#include "engine/App.h"
#include "engine/StreamSources.h"
#include "engine/Templates.h"
#include "engine/Tween.h"
#include "race/presentation/RaceCameraEnum.h"
#include "race/presentation/RaceCameraManager.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<RaceDistanceViewPresenter> kType;
constexpr float kSeconds = 0.4f;

// Depends on the leader's block. Null while the start camera is live, which shows the whole field itself.
Handle<Camera> WantedCamera()
{
    using enum RaceCameraEnum;
    const auto cameras = RaceCameraManager::Find();
    const auto live = cameras ? cameras->CurrentCamera : nullptr;
    if (live && live->Host()->Name() == NameOf(StartCamera)) return nullptr;
    const auto block = GameRacerModel::Get()->FindFirstRacer()->CurrentCourseShape();
    // Without a block the pattern falls back to StartCamera, for which the next line returns null.
    const auto pattern = block ? static_cast<RaceCameraEnum>(block->CameraPatternId()) : StartCamera;
    if (pattern != InSwitchCamera && pattern != OutSwitchCamera) return nullptr;
    const auto camera =
        App::Current().stage().Find(NameOf(pattern == InSwitchCamera ? DistanceViewInCamera : DistanceViewOutCamera));
    return camera ? camera->Get<Camera>() : nullptr;
}
}

void RaceDistanceViewPresenter::OnStart()
{
    _place = Panorama->AnchoredPosition();
    RaceStateProcessor::Reached(RaceStateEnum::Ready).Subscribe(this, [this] {
        // The cameras must be in the stage before the watch starts, because WantedCamera finds
        // them there by name.
        Templates::Load("Prefabs/ForRaceScene/Cameras/DistanceCameras")->Clone();
        Watch(this, WantedCamera).Subscribe(this, [this](Handle<Camera> camera) {
            // An old slide outwards that ran on would deactivate the panorama after a new camera
            // has come.
            _sliding.Stop();
            _sliding = Start(Show(camera));
        });
    });
}

Routine RaceDistanceViewPresenter::Show(Handle<Camera> camera)
{
    const Vector2 outside = _place - Vector2(Panorama->Size().x * 1.2f, 0);
    if (camera) {
        Picture->camera = camera;
        // A picture caught on its way out turns back from where it is; only a hidden one begins
        // outside.
        if (!Panorama->IsActive()) Panorama->SetAnchoredPosition(outside);
        Panorama->SetActive(true);
        co_await Tween::AnchoredPosition(Panorama, _place, kSeconds, Ease::OutCubic);
    } else if (Panorama->IsActive()) {
        co_await Tween::AnchoredPosition(Panorama, outside, kSeconds, Ease::InCubic);
        Panorama->SetActive(false);
    }
}
