#pragma once

#include "engine/Row.h"
#include "framework/BaseMonoBehaviour.h"

class UserRacerEntity;

// A world's camera that can zoom in on a slug, as the slugs' screens see it. WorldCameraControl on the main camera
// implements it; some worlds have none.
class WorldCamera : public BaseMonoBehaviour {
public:
    static Handle<WorldCamera> Find();  // null if the main camera has none
    static bool IsZoomedIn();

    virtual bool IsZoom() const = 0;
    virtual void SwitchMoveCamera() = 0;  // over to the selected slug
    virtual void ZoomOut() = 0;
    virtual void ZoomInTutorial(const Row<UserRacerEntity>& targetRacer) = 0;  // with the tutorial's panel
};
