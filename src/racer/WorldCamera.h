#pragma once

#include "engine/Row.h"
#include "framework/BaseMonoBehaviour.h"

class UserRacerEntity;

// What the slugs' screens ask of the camera that looks at a world and can zoom in on a slug: the main camera's
// WorldCameraControl. Worlds that are only looked at have none.
class WorldCamera : public BaseMonoBehaviour {
public:
    static Handle<WorldCamera> Find();  // on the main camera; may be none
    static bool IsZoomedIn();

    virtual bool IsZoom() const = 0;
    virtual void SwitchMoveCamera() = 0;  // over to the selected slug
    virtual void ZoomOut() = 0;
    virtual void ZoomInTutorial(const Row<UserRacerEntity>& targetRacer) = 0;  // with the panel of the first steps
};
