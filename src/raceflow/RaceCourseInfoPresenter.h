#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "raceflow/RaceFacts.h"
#include "ways/RaceView.h"

// The race that the card is for, with the buttons to its details and back to the paddock.
class RaceCourseInfoPresenter : public BaseViewPresenter<RaceView> {
public:
    void OnStart() override;

private:
    FIELD(::RaceFacts, RaceFacts);
    FIELD(Handle<Button>, RaceDetailButton, PaddockButton);
};
