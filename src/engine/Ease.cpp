/*
 * Looks up an easing in a table that pairs a slowly starting curve with a side, then mirrors or
 * halves the curve for that side, so each shape is written only once.
 */
#include "engine/Ease.h"

#include "engine/TableOf.h"

namespace {
using Curve = float (*)(float);
float Line(float t) { return t; }
float Quad(float t) { return t * t; }
float Cubic(float t) { return t * t * t; }
float Quint(float t) { return t * t * t * t * t; }
// Below zero early on: about -0.088 at 0.5, which Out turns into 1.088, past the goal.
float Back(float t) { return t * t * (2.70158f * t - 1.70158f); }

// All curves start slowly (In). Out is the mirrored curve; Both is a half of each.
enum class Side { In, Out, Both };
struct Way { Ease key; Curve curve; Side side; };
constexpr auto kWays = TableOf<Way>({
    {Ease::Linear, Line, Side::In},
    {Ease::InQuad, Quad, Side::In}, {Ease::OutQuad, Quad, Side::Out}, {Ease::InOutQuad, Quad, Side::Both},
    {Ease::InCubic, Cubic, Side::In}, {Ease::OutCubic, Cubic, Side::Out},
    {Ease::InQuint, Quint, Side::In}, {Ease::OutQuint, Quint, Side::Out},
    {Ease::OutBack, Back, Side::Out},
});
}

float Eased(Ease ease, float time)
{
    const auto& [key, curve, side] = kWays[ease];
    if (side == Side::In) return curve(time);
    if (side == Side::Out) return 1 - curve(1 - time);
    // For InOutQuad, 0.25 gives 0.5² / 2 = 0.125 and 0.75 gives 1 - 0.125 = 0.875.
    return time < 0.5f ? curve(2 * time) / 2 : 1 - curve(2 - 2 * time) / 2;
}
