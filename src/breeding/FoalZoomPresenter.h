#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "racer/BaseUserRacerPresenter.h"

// The camera is close to a foal, which tells how long it still stays on the farm. A grown one moves to the stable.
class FoalZoomPresenter : public BaseUserRacerPresenter {
public:
    void OnStart() override;
    void OnDestroy() override;

protected:
    virtual RoutineOf<bool> AskToMove(std::string messageId) const;
    virtual Stream<Unit> MoveToStable() const;
    virtual void Follow() const;  // there

    FIELD(Handle<Button>, StableCountDownButton, StableButton);

private:
    void TellAboutAge();
    static bool CanStable();
    Routine OnClickStableButton() const;

    FIELD(Handle<Text>, TrainingStartTimeValue);
    FIELD(Handle<Object>, UserFoalInfo1);
};
