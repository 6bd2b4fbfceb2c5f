#pragma once

#include "engine/Row.h"
#include "engine/Value.h"
#include "engine/ui/Button.h"
#include "framework/BasePresenter.h"

class MasterRaceCardEntity;

// Leads the player through his race. It stands on the race's own canvas, not in the world: that one is also seen behind
// the result, and a race is run only once.
class RaceGamePresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    Routine RaceRoutine();
    ValueMap RunRace() const;
    RoutineOf<bool> Report(ValueMap result) const;
    void PlaceNamePlate();
    Routine ShowTitle() const;
    void StartRace();
    void LeadOn() const;

    void SkipRace();
    void LeaveForResult();
    void OfferResult() const;

    FIELD(Handle<Button>, SkipButton, GoalButton);
    FIELD(Handle<Object>, SkipWaits, GoalWaits);  // over a button that cannot be used yet

    Row<MasterRaceCardEntity> _card;
    Handle<Object> _namePlate;
    Running _race;
};
