/*
 * Declares the waiting screen and the row for one entrant. The screen keeps one battle row, fills
 * one list node per member, and leaves waiting and requests to routines that start in OnStart.
 */
#pragma once

#include "data/UserBattleMemberModel.h"
#include "data/UserBattleModel.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "ui/CommonView.h"

// The screen on which the player waits for other entrants. The battle starts at its time, or when the player wants.
class BattleEntryPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    void ShowBattle() const;
    // Until the start of `_battle`, by server time; below zero once it has passed.
    double SecondsLeft() const;
    Routine Update() const;
    Routine StartInTime() const;
    Routine StartAtOnce() const;
    // Shared by the automatic start and the button, so both send the same request.
    Routine StartBattle() const;

    FIELD(Handle<Text>, RaceIdText, MainOwnerText, StartDateText, ExpireText, RaceNameValue, RaceDistanceValue,
          RaceAgeConditionValue, RaceSexConditionValue, RaceOtherConditionsValue, RaceCourseNameValue, RaceSlopeValue,
          RaceTightTurnValue, RegisterValue);
    FIELD(Handle<Image>, WeatherImage);
    FIELD(Sprite, icon_hare, icon_ame, icon_kumori);  // sun, rain, clouds
    FIELD(Handle<Button>, UpdateInfoButton, BattleRuleButton, BattleStartButton);
    FIELD(Handle<ScrollView>, EntryListView);

    // Set at the beginning of OnStart; the other methods use it without a check.
    Row<UserBattleEntity> _battle;
};

// One entrant.
class BattleEntiryListNodePresenter : public BasePresenter {
public:
    void Show(const Row<UserBattleMemberEntity>& member);

private:
    FIELD(Handle<Text>, OwnerNameText, SlugNameText, BattleRecordText, MainJockeyNameText);
    // The leading colons name the type, which the field of the same name would otherwise hide.
    FIELD(::SlugIconProperty, SlugIconProperty);
};
