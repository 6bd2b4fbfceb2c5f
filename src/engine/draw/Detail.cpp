#include "engine/draw/Detail.h"

#include <algorithm>

namespace {
constexpr double kSlow = 0.014, kEasy = 0.004;  // seconds of a frame's sixtieth
constexpr float kPatience = 30, kRelief = 0.05f, kStep = 0.75f, kCoarsest = 0.4f;
}

float Detail::After(double drawingSeconds)
{
    if (drawingSeconds > kSlow) _strain += 1;
    else if (drawingSeconds < kEasy) _strain -= kRelief;
    if (_strain > kPatience) Set(_part * kStep);
    else if (_strain < -kPatience) Set(_part / kStep);
    return _part;
}

void Detail::Set(float part)
{
    _part = std::clamp(part, kCoarsest, 1.0f);
    _strain = 0;
}
