#pragma once

#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"

// The name that hangs over the player's slug, and glows.
class RaceSlugNamePresenter : public BasePresenter {
public:
    void OnStart() override;
    void OnLate() override;  // late: the slug and the cameras have moved

    void SetUp(Handle<Object> slug) { _targetGameObject = slug; }

private:
    FIELD(Handle<Text>, NameValue);
    FIELD(Handle<Graphic>, Plate);
    FIELD(Handle<Object>, RacerInfo);

    Handle<Object> _targetGameObject;
};
