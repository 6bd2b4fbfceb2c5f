#pragma once

#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"

// What hangs over the player's slug: the place that it has, and its name, which glows.
class RaceSlugNamePresenter : public BasePresenter {
public:
    void OnStart() override;
    void OnLate() override;  // the race has moved the slug, and the cameras themselves

    void SetUp(Handle<Object> slug) { _targetGameObject = slug; }

private:
    void ShowPlace();

    FIELD(Handle<Text>, NameValue, PlaceValue);
    FIELD(Handle<Graphic>, Plate);
    FIELD(Handle<Object>, RacerInfo);

    Handle<Object> _targetGameObject;
};
