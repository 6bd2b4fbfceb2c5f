#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "racer/BaseUserRacerPresenter.h"

// The panel of a racer that the camera has zoomed in on, with the buttons to train it, to race, and to let it rest.
class RacerZoomPresenter : public BaseUserRacerPresenter {
public:
    void OnStart() override;
    void OnDestroy() override;

protected:
    virtual void ChooseTraining() const;
    virtual Routine ChooseRace() const;

    FIELD(Handle<Button>, TrainingButton, RaceButton, RecoveryButton);

private:
    void ShowWhatItHasDone();
    void ShowRest();
    void OpenTraining();
    Routine Race();
    bool IsResting() const;
    bool IsTooYoungToRace() const;
    bool IsTooOldToRace() const;

    FIELD(Handle<Text>, RestingValue);
    FIELD(Handle<Object>, UserRacerInfo1, TrainingCooldown, RacingCooldown, Resting, RaceButtonBlock);
};
