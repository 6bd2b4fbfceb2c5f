/*
 * Looks up the main camera anew on each call; without a WorldCamera, IsZoomedIn is false.
 */
#include "racer/WorldCamera.h"

#include "engine/space/Camera.h"

Handle<WorldCamera> WorldCamera::Find()
{
    const auto camera = Camera::Main();
    return camera ? camera->Host()->Get<WorldCamera>() : nullptr;
}

bool WorldCamera::IsZoomedIn()
{
    const auto camera = Find();
    return camera && camera->IsZoom();
}
