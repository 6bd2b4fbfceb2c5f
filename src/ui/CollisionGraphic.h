#pragma once

#include "engine/Component.h"

// Lets an object be touched on its whole area, whatever is drawn on it.
class CollisionGraphic : public Component {
public:
    void OnCreate() override;
};
