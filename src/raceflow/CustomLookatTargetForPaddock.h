#pragma once

#include "framework/BaseMonoBehaviour.h"

// The camera in the middle of the paddock, which turns with the slug that is talked about.
class CustomLookatTargetForPaddock : public BaseMonoBehaviour {
public:
    CustomLookatTargetForPaddock() { m_FollowSpeed = 0.4f; }
    void OnLate() override;

private:
    FIELD(float, m_FollowSpeed);  // the seconds by which it lags behind
    FIELD(float, aim);            // metres above the ground

    bool _hasBegun = false;  // the camera jumps to the first slug, then glides
};
