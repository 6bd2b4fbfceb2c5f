#pragma once

#include "data/UserBattleRacerModel.h"
#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// A slug of the battle team, as it was when it joined, and the button to remove it. The screen is named after its id.
class BattleRacerDetailPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    Routine Remove() const;

    FIELD(Handle<Button>, UnRegisterButton);

    Row<UserBattleRacerEntity> _racer;
};
