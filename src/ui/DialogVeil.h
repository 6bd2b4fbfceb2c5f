#pragma once

#include "engine/ui/Canvas.h"

// Fades out the dark background of a dialog that has closed. Often another dialog opens a moment later, and without
// this the whole screen would flash in between.
class DialogVeil : public Component {
public:
    void OnCreate() override;
    void OnLate() override;

private:
    Handle<CanvasGroup> _look;
    bool _wasSeen = false;
    float _lifted = 1;  // 0 to 1
};
