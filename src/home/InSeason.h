#pragma once

#include "engine/Component.h"

// Of the four parts below it, from spring to winter, only the farm's season is there.
class InSeason : public Component {
public:
    void OnStart() override;
};

// Of the three parts below it, for sun, clouds and rain, only this month's is there: farm and camp lie near the course in
// the country, and share its weather.
class InWeather : public Component {
public:
    void OnStart() override;
};
