#pragma once

#include "engine/Component.h"

// Of the four parts below it, from spring to winter, only the farm's season is there.
class InSeason : public Component {
public:
    void OnCreate() override;
};
