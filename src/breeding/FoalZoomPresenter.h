#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "racer/BaseUserRacerPresenter.h"

// The panel of a foal that the camera has zoomed in on. It shows the months until the foal can move to the stable.
class FoalZoomPresenter : public BaseUserRacerPresenter {
public:
    void OnStart() override;
    void OnDestroy() override;

protected:
    virtual RoutineOf<bool> AskToMove(std::string messageId) const;
    virtual Stream<Unit> MoveToStable() const;
    virtual void Follow() const;  // goes to the stable, too

    FIELD(Handle<Button>, StableCountDownButton, StableButton);

private:
    void TellAboutAge();
    static bool CanStable();
    Routine OnClickStableButton() const;

    FIELD(Handle<Text>, TrainingStartTimeValue);
    FIELD(Handle<Object>, UserFoalInfo1);
};
