#pragma once

// How a movement runs from its start to its end: In begins gently, Out ends gently.
enum class Ease {
    Linear,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic,
    InQuint, OutQuint,
    OutBack,  // goes a little too far
};

// How far the movement has come after a part of its time; 0 and 1 stay what they are.
float Eased(Ease ease, float time);
