#pragma once

#include "data/UserBattleRacerModel.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "ui/CommonView.h"

// The player's team for battles: seven slots, and the button to a battle that the player has joined.
class BattleSelectSlugPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<Button>, WaitingBattleButton);
};

// One slot, whose number is its name.
class BattleSelectSlugListNodePresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    BattleRegisterTypeEnum Slot() const;
    Row<UserBattleRacerEntity> Racer() const;
    void Show(const Row<UserBattleRacerEntity>& racer);

    FIELD(Handle<Text>, MonthValue);
    FIELD(Handle<Object>, Register, UnRegister);  // with a slug, and without
    FIELD(::SlugIconProperty, SlugIcon);
    FIELD(Handle<Text>, NameValue, AvailableCountValue);
    FIELD(Handle<Button>, ChangeButton, ExecuteButton, RegisterButton, SlugDetailButton);
};
