#pragma once

#include "data/GameBattleCreateModel.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// The form on which the player announces a battle of his own, for the slug of the screen.
class BattleCreatePresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    using Form = GameBattleCreateEntity;
    void Offer(const Handle<Button>& button, const Handle<Text>& label, const CanvasTemplate& list,
               std::string (*name)(const Form& form));
    Routine Create() const;

    FIELD(Handle<Text>, SexName, AgeName, RankName, ColorName, JockeyName, RaceCourseName, DistanceName, WeatherName,
          ConditionName, TimeName);
    FIELD(Handle<Button>, SexButton, AgeButton, RankButton, ColorButton, JockeyButton, RaceCourseButton, DistanceButton,
          WeatherButton, ConditionButton, TimeButton, CreateRaceButton);
};
