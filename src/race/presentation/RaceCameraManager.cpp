#include "race/presentation/RaceCameraManager.h"

#include "engine/App.h"

namespace {
const ComponentType<RaceCameraManager> kType;
}

Handle<RaceCameraManager> RaceCameraManager::Find()
{
    return App::Current().stage().FindComponent<RaceCameraManager>();
}

void RaceCameraManager::DisableAllRaceCamera()
{
    for (const auto& camera : Host()->GetBelow<Camera>()) camera->SetEnabled(false);
}

void RaceCameraManager::SetFollowCameraTarget(int) {}
