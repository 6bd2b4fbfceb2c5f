#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "raceflow/RaceFacts.h"
#include "ways/RaceView.h"

// Which race the card is for, the way to all about it, and once more to the paddock.
class RaceCourseInfoPresenter : public BaseViewPresenter<RaceView> {
public:
    void OnStart() override;

private:
    FIELD(::RaceFacts, RaceFacts);
    FIELD(Handle<Button>, RaceDetailButton, PaddockButton);
};
