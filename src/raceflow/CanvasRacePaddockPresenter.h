#pragma once

#include "engine/Row.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "raceflow/PaddockRacerView.h"

// The paddock, where one slug after the other is introduced. On the way to the race card it closes after the last one,
// on a later visit when the player goes back.
class CanvasRacePaddockPresenter : public BaseViewPresenter<PaddockRacerView> {
public:
    void OnStart() override;

private:
    Routine Begin();
    Routine TakeTouches();
    Routine PaddockCommentary(Row<GameRacerEntity> racer) const;
    void SetUpForRacerInfo(const GameRacerEntity& racer) const;
    void SwitchRacerTarget(bool isNext) const;

    FIELD(Handle<Text>, GateNumberValue, NameValue, SexValue, AgeValue, WeightValue, JockeyNameValue, PopularityValue,
          OddsValue);
    FIELD(Handle<Box>, Background);  // of the name: the colour of the gate
    FIELD(Handle<Button>, SkipButton, BackButton, PrevRacerButton, NextRacerButton);

    Running _commentary;
};
