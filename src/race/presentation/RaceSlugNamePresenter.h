#pragma once

#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"

// What hangs over the player's slug: the place that it has, and its name, which glows. At the end the leader is named, too.
class RaceSlugNamePresenter : public BasePresenter {
public:
    void OnStart() override;
    void OnLate() override;  // the race has moved the slug, and the cameras themselves

    void SetUp(Handle<Object> slug) { _targetGameObject = slug; }

private:
    void ShowPlace();
    void NameLeader();

    FIELD(Handle<Text>, NameValue, PlaceValue, LeaderValue);
    FIELD(std::string, WordAtGate);  // in place of a place
    FIELD(Handle<Graphic>, Plate);
    FIELD(Handle<Object>, RacerInfo, LeaderInfo);

    Handle<Object> _targetGameObject;
    std::string _leader;  // {0} is its number, {1} its name
};
