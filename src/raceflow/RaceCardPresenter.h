#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ui/Choices.h"
#include "ways/RaceView.h"

// The card of the race that the player has entered: who else runs, and how his slug shall run. The paddock comes first.
class RaceCardPresenter : public BaseViewPresenter<RaceView> {
public:
    void OnCreate() override;
    void OnStart() override;
    virtual void ShowCommentary();  // the jockey comments on the strategy; also called after the paddock

protected:
    FIELD(Handle<Button>, ExecuteRaceStartButton, RecButton);

private:
    Routine ProposeStrategy() const;
    static void ChooseStrategy(int strategy);
    void OfferRecording();
    Routine Advise() const;

    FIELD(Handle<Object>, UserRacerInfoHeader);
    FIELD(Handle<Choices>, Strategy);  // in the order of its enumeration

    Running _advice;
};
