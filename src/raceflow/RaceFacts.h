#pragma once

#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/enums/RacecourseEnums.h"

class MasterRaceCardEntity;
class UserHoldRaceEntity;

// What is told of a race before it is run. A panel has the fields that it has room for.
class RaceFacts {
public:
    using IsFieldGroup = void;

    void Show(const MasterRaceCardEntity& card) const;  // with this month's weather at the place
    void ShowGoing(const std::string& going) const;
    void ShowHeld(const UserHoldRaceEntity& race) const;  // one that the player has entered, on its day

private:
    void ShowWeather(RacecourseWeatherEnum weather) const;

    FIELD(Optional<Text>, RaceNameValue, RaceDistanceValue, RaceClassValue, PrizeMoneyValue, RaceAgeConditionValue,
          RaceSexConditionValue, RaceOtherConditionsValue, RaceCourseNameValue, RaceInOutValue, RaceCourseConditionValue,
          RaceTightTurnValue, RaceSlopeValue);
    FIELD(Optional<Object>, Prize);  // battles have none
    FIELD(Optional<Box>, RaceClassPlate);
    FIELD(Optional<Image>, WeatherValue);
    FIELD(Sprite, Weather_Sun, Weather_Cloud, Weather_Rain);
};
