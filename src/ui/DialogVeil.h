#pragma once

#include "engine/ui/Canvas.h"

// The dark behind a dialog, when that has gone. It lifts slowly: often the next dialog comes a moment later, and the whole
// screen would flash between them.
class DialogVeil : public Component {
public:
    void OnCreate() override;
    void OnLate() override;

private:
    Handle<CanvasGroup> _look;
    bool _wasSeen = false;
    float _lifted = 1;  // from 0
};
