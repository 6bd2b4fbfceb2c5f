#pragma once

// The pace of an animation: In starts slowly, Out ends slowly.
enum class Ease {
    Linear,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic,
    InQuint, OutQuint,
    OutBack,  // overshoots a little, then comes back
};

// The progress at `time`, both from 0 at the start to 1 at the end.
float Eased(Ease ease, float time);
