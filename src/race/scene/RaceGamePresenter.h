#pragma once

#include "engine/Row.h"
#include "engine/Value.h"
#include "engine/ui/Button.h"
#include "framework/BasePresenter.h"

class MasterRaceCardEntity;

// Leads the player through a race. It belongs to the race's canvas, not to its world: the world is also shown behind
// the result, and must not run the race again.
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
