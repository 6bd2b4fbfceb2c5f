#pragma once

#include <string>

#include "engine/draw/World.h"

// A slug from near, with its name and what it can do over its head. Its camera shows it as long as it is on.
class SkillEffect : public Scenery {
public:
    void OnEnable() override;  // the camera comes closer
    void Paint(View& view) const override;

    FIELD(std::string, label);
    FIELD(bool, isPositive);
};
