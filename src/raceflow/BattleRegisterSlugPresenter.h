#pragma once

#include "data/UserRacerEntity.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "framework/enums/BattleRegisterTypeEnum.h"
#include "racer/SlugIconProperty.h"
#include "ui/CommonView.h"

// The choice of a slug for a slot of the battle team. The slot is the last part of the screen's name.
class BattleRegisterSlugPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<::ScrollView>, ScrollView);
    FIELD(Handle<Text>, MonthValue);
};

// One candidate.
class BattleRegisterSlugListNodePresenter : public BaseViewPresenter<CommonView> {
public:
    void Show(const Row<UserRacerEntity>& racer);
    void OfferFor(BattleRegisterTypeEnum slot);

private:
    Routine Register(BattleRegisterTypeEnum slot) const;

    FIELD(::SlugIconProperty, SlugIcon);
    FIELD(Handle<Text>, NameValue, AvailableCountValue);
    FIELD(Handle<Button>, SlugDetailButton, ExecuteButton);
    FIELD(Handle<Object>, Selected);

    Row<UserRacerEntity> _racer;
};
