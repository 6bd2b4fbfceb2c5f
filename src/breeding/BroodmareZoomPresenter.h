#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "racer/BaseUserRacerPresenter.h"

// The camera is close to a broodmare: in April she can mate, and then she tells how long her foal still takes.
class BroodmareZoomPresenter : public BaseUserRacerPresenter {
public:
    void OnStart() override;
    void OnDestroy() override;

protected:
    virtual void OpenSireChoice() const;

    FIELD(Handle<Button>, CopulationButton, ChildBirthCountDown);

private:
    int MonthsToBirth() const;  // 0 when she carries none
    void ChooseSire();

    FIELD(Handle<Text>, ChildBirthCountdownValue);
    FIELD(Handle<Object>, DisablePanel, UserBroodMareInfo1);
};
