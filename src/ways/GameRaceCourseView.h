#pragma once

#include <string>

#include "framework/BaseView.h"
#include "framework/enums/RacecourseEnums.h"

// Where races are run, and where they are celebrated.
class GameRaceCourseView : public BaseView {
public:
    static std::string RaceCourseSceneName();  // of the race that the player has entered
    static std::string GetVictorySceneName(RacecourseWeatherEnum weather);
};
