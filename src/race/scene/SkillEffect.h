#pragma once

#include <string>

#include "engine/draw/World.h"

// A close-up of a slug under a sign with its name and skill. Its camera is on top while the object is active.
class SkillEffect : public Scenery {
public:
    void OnEnable() override;  // the camera comes closer
    void Paint(View& view) const override;

    FIELD(std::string, label);
    FIELD(bool, isPositive);
};
