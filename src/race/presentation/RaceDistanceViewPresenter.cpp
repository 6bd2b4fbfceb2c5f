#include "race/presentation/RaceDistanceViewPresenter.h"

#include "data/CourseShapeModel.h"
#include "engine/App.h"
#include "engine/Templates.h"
#include "framework/RaceCameraEnum.h"
#include "race/presentation/RaceCameraManager.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<RaceDistanceViewPresenter> kType;
}

void RaceDistanceViewPresenter::OnStart()
{
    RaceStateProcessor::Reached(RaceStateEnum::Ready).Subscribe(this, [] {
        Templates::Load("Prefabs/ForRaceScene/Cameras/DistanceCameras")->Clone();
    });
    CutInPresenter::OnStart();
}

// By the block that the leader runs through; never beside the camera at the start, which shows the whole field itself.
Handle<Camera> RaceDistanceViewPresenter::WantedCamera() const
{
    using enum RaceCameraEnum;
    const auto cameras = RaceCameraManager::Find();
    const auto live = cameras ? cameras->CurrentCamera : nullptr;
    if (live && live->Host()->Name() == NameOf(StartCamera)) return nullptr;
    const auto block = GameRacerModel::Get()->FindFirstRacer()->CurrentCourseShape();
    const auto pattern = block ? static_cast<RaceCameraEnum>(block->CameraPatternId()) : StartCamera;
    if (pattern != InSwitchCamera && pattern != OutSwitchCamera) return nullptr;
    const auto camera =
        App::Current().stage().Find(NameOf(pattern == InSwitchCamera ? DistanceViewInCamera : DistanceViewOutCamera));
    return camera ? camera->Get<Camera>() : nullptr;
}
