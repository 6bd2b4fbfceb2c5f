#pragma once

#include "engine/Component.h"

// Lets a small sign move up and down, to catch the eye.
class Bobbing : public Component {
public:
    void OnCreate() override;
};
