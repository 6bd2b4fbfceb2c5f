#pragma once

#include "data/BattleSearchRaceResultEntity.h"
#include "data/UserBattleRacerModel.h"
#include "engine/ui/Button.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// A battle for one slug of the player's team: one that somebody else holds, found by its number, or one of his own.
class BattleMainPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;
    void OnDestroy() override;  // the music of before returns
    const Row<UserBattleRacerEntity>& Racer() const { return _racer; }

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
    FIELD(Handle<Button>, ExecuteSelectButton);

    Row<UserBattleRacerEntity> _racer;
    Row<BattleSearchRaceResultEntity> _found;
    std::string _musicBefore;
};
