#pragma once

#include "engine/Row.h"
#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "raceflow/RaceFacts.h"
#include "ways/RaceView.h"

// A race that the selected slug may run: the main facts, and buttons for its details and for entering it.
class RaceListNodePresenter : public BaseViewPresenter<RaceView> {
public:
    void Show(const Row<MasterRaceCardEntity>& card);

    FIELD(Handle<Button>, ExecuteRaceButton);

protected:
    virtual void ChooseJockey() const;

private:
    Routine ChooseRace() const;
    void OpenDetail() const;

    FIELD(::RaceFacts, RaceFacts);
    FIELD(Handle<Button>, RaceDetailButton);
    FIELD(Handle<Text>, ConsumeStaminaValue);
    FIELD(Handle<Object>, EndRaceButton);  // over a race that was run this month

    int _raceCardId = 0;
};
