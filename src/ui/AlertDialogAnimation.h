#pragma once

#include "engine/Component.h"

// Lets a window pop in when it appears.
class AlertDialogAnimation : public Component {
public:
    void OnCreate() override;
    void OnEnable() override;
};
