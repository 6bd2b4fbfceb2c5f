#include "engine/Ease.h"

#include <cmath>

#include "engine/TableOf.h"

namespace {
using Curve = float (*)(float);
float Line(float t) { return t; }
float Quad(float t) { return t * t; }
float Cubic(float t) { return t * t * t; }
float Quint(float t) { return t * t * t * t * t; }
float Expo(float t) { return t == 0 ? 0 : std::exp2(10 * (t - 1)); }
float Back(float t) { return t * t * (2.70158f * t - 1.70158f); }
float Elastic(float t) { return t == 0 || t == 1 ? t : -std::exp2(10 * (t - 1)) * std::sin((t - 1.075f) * 20.943951f); }

// Every curve begins gently; an end is its mirrored beginning.
enum class Side { In, Out, Both };
struct Way { Ease key; Curve curve; Side side; };
constexpr auto kWays = TableOf<Way>({
    {Ease::Linear, Line, Side::In},
    {Ease::InQuad, Quad, Side::In}, {Ease::OutQuad, Quad, Side::Out}, {Ease::InOutQuad, Quad, Side::Both},
    {Ease::InCubic, Cubic, Side::In}, {Ease::OutCubic, Cubic, Side::Out}, {Ease::InOutCubic, Cubic, Side::Both},
    {Ease::InQuint, Quint, Side::In}, {Ease::OutQuint, Quint, Side::Out}, {Ease::InOutQuint, Quint, Side::Both},
    {Ease::InExpo, Expo, Side::In}, {Ease::OutExpo, Expo, Side::Out}, {Ease::InOutExpo, Expo, Side::Both},
    {Ease::InBack, Back, Side::In}, {Ease::OutBack, Back, Side::Out}, {Ease::InOutBack, Back, Side::Both},
    {Ease::InElastic, Elastic, Side::In}, {Ease::OutElastic, Elastic, Side::Out},
    {Ease::InOutElastic, Elastic, Side::Both},
});
}

float Eased(Ease ease, float time)
{
    const auto& [key, curve, side] = kWays[ease];
    if (side == Side::In) return curve(time);
    if (side == Side::Out) return 1 - curve(1 - time);
    return time < 0.5f ? curve(2 * time) / 2 : 1 - curve(2 - 2 * time) / 2;
}
