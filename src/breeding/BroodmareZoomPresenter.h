#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "racer/BaseUserRacerPresenter.h"

// The panel of a broodmare that is zoomed in on. She can mate in April; after that it shows the months until the birth.
class BroodmareZoomPresenter : public BaseUserRacerPresenter {
public:
    void OnStart() override;
    void OnDestroy() override;

protected:
    virtual void OpenSireChoice() const;

    FIELD(Handle<Button>, CopulationButton, ChildBirthCountDown);

private:
    int MonthsToBirth() const;  // 0 if she is not pregnant
    void ChooseSire();

    FIELD(Handle<Text>, ChildBirthCountdownValue);
    FIELD(Handle<Object>, DisablePanel, UserBroodMareInfo1);
};
