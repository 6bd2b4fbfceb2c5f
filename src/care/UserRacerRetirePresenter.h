#pragma once

#include "data/UserRacerModel.h"
#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ways/MainView.h"

// The button in a racer's details that ends its career: it becomes a parent on the farm, or leaves.
class UserRacerRetirePresenter : public BaseViewPresenter<MainView> {
public:
    void OnStart() override;

private:
    Routine OnClickRetireButton();
    Routine ConfirmRetire(RetireMessageId message);
    Routine ConvertRacerToParent(RetireMessageId message);
    Routine ConfirmSellFemale();
    Routine ConfirmRelease(RetireMessageId message);
    bool IsFemale() const { return selectUserRacer->SexType() == SexEnum::Female; }

    FIELD(Handle<Button>, RetireButton);

    Row<UserRacerEntity> selectUserRacer;
};
