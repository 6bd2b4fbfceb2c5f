#pragma once

#include "engine/Row.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

class MasterRaceCardEntity;

// The great races of the year, month by month.
class RaceSchedulePresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<ScrollView>, ListView);
};

// Those of one month.
class RaceScheduleListNodePresenter : public BaseViewPresenter<CommonView> {
public:
    void Show(int month) const;

private:
    FIELD(Handle<Text>, MonthValue);
    FIELD(Handle<Object>, Content);
    FIELD(Handle<Object>, Node);  // the template of a race's row
};

class RaceScheduleListDeepNodePresenter : public BaseViewPresenter<CommonView> {
public:
    void Show(const MasterRaceCardEntity& card) const;

private:
    FIELD(Handle<Text>, RaceCourceValue, RaceGradeValue, RaceNameValue, RaceConditionValue, RaceDistanceValue);
};
