#pragma once

#include "engine/Component.h"

// Shows one of its four parts, which are ordered from spring to winter: the one for the farm's season.
class InSeason : public Component {
public:
    void OnStart() override;
};

// The same for this month's weather, with three parts: sun, clouds and rain. Farm and camp have the weather of the
// racecourse nearest to them.
class InWeather : public Component {
public:
    void OnStart() override;
};
