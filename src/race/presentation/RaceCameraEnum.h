#pragma once

// The cameras of a race, by the names of their objects.
enum class RaceCameraEnum {
    StartCamera = 1,
    FollowInCamera,
    FollowOutCamera,
    InSwitchCamera,
    OutSwitchCamera,
    StraightCamera,
    FixedCamera_0 = 50,
    FixedCamera_1,
    FixedCamera_2,
    FixedCamera_3,
    FixedCamera_4,
    FixedCamera_5,
    FixedCamera_6,
    FixedCamera_7,
    FixedCamera_8,
    FixedCamera_9,
    FixedAndPanCamera_0 = 60,
    FixedAndPanCamera_1,
    FixedAndPanCamera_2,
    FixedAndPanCamera_3,
    FixedAndPanCamera_4,
    FixedAndPanCamera_5,
    FixedAndPanCamera_6,
    FixedAndPanCamera_7,
    FixedAndPanCamera_8,
    FixedAndPanCamera_9,
    DistanceViewInCamera = 90,
    DistanceViewOutCamera,
    ReplayCamera,
};

namespace ExRaceCameraEnum {
constexpr float GetFixedAndPanCamera0Timer() { return 9; }  // seconds until that camera takes over, on every course
}
