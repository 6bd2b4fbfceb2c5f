/*
 * Counts slow frames against quick ones and changes the resolution by a factor of 0.75 when one
 * kind leads by more than 30.
 */
#include "engine/draw/Detail.h"

#include <algorithm>

namespace {
constexpr double kSlow = 0.014, kWell = 0.011, kEasy = 0.004;  // seconds; a frame has 1/60
constexpr int kPatience = 30;
constexpr float kStep = 0.75f, kCoarsest = 0.4f;
}

float Detail::After(double drawingSeconds)
{
    // Time is taken to grow with the number of pixels: 0.009 s at 0.75 predicts 0.016 s at 1.
    const auto atDetail = [=, this](float part) { return drawingSeconds * part * part / (_part * _part); };
    if (drawingSeconds > kSlow) ++_strain;
    else if (atDetail(_part / kStep) < kWell) --_strain;
    if (_strain > kPatience) Set(_part * kStep);
    else if (_strain < -kPatience) Set(_part / kStep);
    else if (_part < 1 && atDetail(1) < kEasy) Set(1);  // a simple screen: no need to wait
    return _part;
}

void Detail::Set(float part)
{
    _part = std::clamp(part, kCoarsest, 1.0f);
    _strain = 0;
}
