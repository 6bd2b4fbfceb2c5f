/*
 * Declares the screen for choosing the owner's icon and the line that stands for one racer on it.
 */
#pragma once

#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "ways/MenuView.h"

// The choice of the racer whose face is the owner's icon.
class MenuChangeTopIconPresenter : public BaseViewPresenter<MenuView> {
public:
    void OnCreate() override;

private:
    FIELD(Handle<ScrollView>, MenuTopIconView);
};

class MenuChangeTopIconListNodePresenter : public BaseViewPresenter<MenuView> {
public:
    void Show(const Row<UserRacerEntity>& racer);

private:
    Routine Choose() const;

    // The leading :: names the type, because the field bears the same name and hides it within
    // this class.
    FIELD(::SlugIconProperty, SlugIconProperty);
    FIELD(Handle<Text>, RacerNameValue, HometownValue, SexValue, AgeValue, BattleCountValue, WinCountValue, LoseCountValue);
    FIELD(Handle<Object>, UsingFlag);
    FIELD(Handle<Button>, SelectTopIconButton);

    // Set by Show, and read later by the icon watch and by Choose.
    Row<UserRacerEntity> _racer;
};
