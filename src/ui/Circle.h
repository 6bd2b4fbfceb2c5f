#pragma once

#include "engine/Component.h"

// Places the parts of its object in a ring on the ground, by their names, the first one in front.
class Circle : public Component {
public:
    void OnCreate() override;

private:
    FIELD(float, _radius);
};
