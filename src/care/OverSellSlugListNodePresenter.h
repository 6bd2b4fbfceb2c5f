#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "ui/CommonView.h"

// One slug in the list from which the player chooses those that must leave.
class OverSellSlugListNodePresenter : public BaseViewPresenter<CommonView> {
public:
    void Show(const Row<UserRacerEntity>& slug);
    void SetSelected(bool isSelected) const { SelectPanel->SetActive(isSelected); }
    int slugId() const { return _slugId; }

    FIELD(Handle<Button>, SelectButton);

private:
    FIELD(::SlugIconProperty, SlugIconProperty);
    FIELD(Handle<Text>, NameValue, SexAgeHometownValue);
    FIELD(Handle<Object>, SelectPanel);
    FIELD(Handle<Button>, SlugDetailButton);

    int _slugId = 0;
};
