/*
 * Moves the parts of the box by code in each frame; the animator supplies the name of the state
 * and the progress through it. PoseOf turns these two into a Pose, and OnFrame scales its shares
 * to units and applies them. Only the resting places and the light, once lit, outlast a frame.
 */
#include "shop/LotBox.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "engine/animation/Animator.h"

namespace {
const ComponentType<LotBox> kType;

// The defaults are the box at rest, so a movement names only what it changes.
struct Pose {
    Vector2 size{1, 1};
    float lean = 0, hop = 0;      // of the box, in degrees and units
    float visitor = 0, look = 0;  // how far somebody looks out of the box, and to which side: -1 to 1
    float ticket = 0, growth = 0;  // how far the lot has flown, and grown on its way
    bool isLit = false;
};

// Makes `times` full swings while `part` goes from 0 to 1. Whole and half numbers end at 0, so the
// movement closes at rest.
float Wave(float times, float part) { return std::sin(2 * std::numbers::pi_v<float> * times * part); }

// Up quickly, there for a while, and down again.
float Visit(float part) { return std::clamp(std::min(part, 1 - part) * 6, 0.0f, 1.0f); }

Pose PoseOf(const std::string& movement, float part)
{
    // Two hops in one pass: at 0.25 and 0.75 `jump` is 1, and a hopping box is 70 up, 0.96 wide
    // and 1.04 high.
    const float jump = std::abs(Wave(1, part));
    if (movement == "shake") return {.lean = 7 * Wave(4, part)};
    if (movement == "hop") return {.size = {1.06f - 0.1f * jump, 0.94f + 0.1f * jump}, .hop = 70 * jump};
    if (movement == "sway") return {.lean = 9 * Wave(1, part), .visitor = Visit(part), .look = Wave(1, part)};
    if (movement == "peep") return {.visitor = Visit(part), .look = Wave(1.5f, part)};
    if (movement == "laugh") return {.size = {1 + 0.04f * Wave(8, part), 1 - 0.06f * Wave(8, part)}, .visitor = Visit(part)};
    if (movement == "hesitate") return {.size = {1, 1 - 0.05f * Visit(part)}, .ticket = 0.22f * Visit(part)};
    if (movement == "shine") return {.lean = 3 * Wave(6, part), .isLit = true};
    if (movement == "swell") return {.size = Vector2(1, 1) * (1 + 0.16f * part + 0.01f * Wave(10, part))};
    if (movement == "give") {
        // The flight is over at 0.4 of the state and slows down before: at 0.2, `flown` is 0.5 and
        // `ticket` already 0.75.
        const float flown = std::min(1.0f, part * 2.5f);
        return {.hop = 30 * std::max(0.0f, Wave(1, part)), .ticket = 1 - (1 - flown) * (1 - flown), .growth = flown};
    }
    return {};
}
}

void LotBox::OnCreate()
{
    // OnFrame adds its offsets to these places, so they are read before it moves anything.
    _visitor = Visitor->AnchoredPosition();
    _ticket = Ticket->AnchoredPosition();
}

void LotBox::OnFrame()
{
    constexpr float kVisit = 150, kLook = 12, kFlight = 420, kSmall = 0.45f;
    const auto animator = Host()->Get<Animator>();
    const std::string& state = animator->StateName();
    // "hop_12" becomes "hop"; a name without an underscore is used whole.
    const Pose pose = PoseOf(state.substr(0, state.find('_')), animator->Progress());

    Body->SetScale({pose.size.x, pose.size.y, 1});
    Body->SetEulerAngles({0, 0, pose.lean});
    Body->SetAnchoredPosition({0, pose.hop});
    Visitor->SetAnchoredPosition(_visitor + Vector2(0, kVisit * pose.visitor));
    Pupils->SetAnchoredPosition({kLook * pose.look, 0});
    Ticket->SetAnchoredPosition(_ticket + Vector2(0, kFlight * pose.ticket));
    const float size = kSmall + (1 - kSmall) * pose.growth;
    Ticket->SetScale({size, size, 1});
    if (pose.isLit) Light->SetActive(true);
}
