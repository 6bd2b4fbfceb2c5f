#pragma once

#include "data/BattleSearchRaceResultEntity.h"
#include "data/UserBattleRacerModel.h"
#include "engine/ui/Button.h"
#include "engine/ui/InputField.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "raceflow/BattleConditions.h"
#include "racer/SlugIconProperty.h"
#include "ui/CommonView.h"

// A battle for one slug of the player's team: another owner's, found by its number, or a new one of the player's own.
class BattleMainPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;
    void OnDestroy() override;  // restores the music that played before
    const Row<UserBattleRacerEntity>& Racer() const { return _racer; }
    void Take(const Row<UserBattleRacerEntity>& racer);
    BattleConditions Conditions() const;  // of the battle that the player looks at

private:
    void Show(const Handle<Object>& panel) const;
    Routine Search();
    void ShowResult() const;
    Routine Join() const;

    FIELD(Handle<Object>, UserSireInfo3, SearchObject, SearchResultObject, CreateRaceObject, Stroll);
    FIELD(Handle<Button>, SearchRaceButton, CreateNewRaceButton);
    FIELD(Handle<InputField>, RaceIdInputField);
    FIELD(Handle<Button>, SearchButton, BattleRuleButton);
    FIELD(Handle<Text>, RaceId, TimeAndPlace, OwnerName, RaceNameValue, RaceDistanceValue, AgeCondition, SexCondition);
    FIELD(Handle<Text>, OtherConditions);
    FIELD(Handle<Button>, ExecuteSelectButton);
    FIELD(Handle<ScrollView>, Team);

    Row<UserBattleRacerEntity> _racer;
    Handle<Object> _header;  // about `_racer`
    Row<BattleSearchRaceResultEntity> _found;
    std::string _musicBefore;
};

// A slug of the team. It is pale if the battle does not admit it; a tap selects it.
class BattleTeamListNodePresenter : public BasePresenter {
public:
    void Show(const Row<UserBattleRacerEntity>& racer);

private:
    FIELD(::SlugIconProperty, SlugIcon);
    FIELD(Handle<Object>, Pale, Taken);
    FIELD(Handle<Button>, TakeButton);
};
