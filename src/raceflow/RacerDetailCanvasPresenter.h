#pragma once

#include "engine/Row.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"

class UserRaceRecordEntity;

// All races that a slug has run. Its canvas is named after it.
class RacerDetailCanvasPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    FIELD(Handle<ScrollView>, RacerRecordScrollView);
    FIELD(Handle<Text>, RigthTurnValue, LeftTurnValue);
};

class RacerRecordListNodePresenter : public BasePresenter {
public:
    void Show(const Row<UserRaceRecordEntity>& record) const;

private:
    FIELD(Handle<Text>, AgeValue, RaceMonthValue, RaceClassValue, RaceNameValue, RaceCourseDistanceValue, OrderValue,
          JockeyNameValue);
};
