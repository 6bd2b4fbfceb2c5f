/*
 * Works out a slug's pose from the clock and its animator. MovementOf turns state and progress
 * into a way, a scale and a lean; Of then adds breath, sway and blinking, which go on without an
 * animator too.
 */
#include "racer/SlugMotion.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <string>

#include "engine/Time.h"
#include "engine/animation/Animator.h"

namespace {
constexpr float kTurn = 2 * std::numbers::pi_v<float>;
constexpr float kBreathSeconds = 1.6f, kBreath = 0.02f, kSwayDegrees = 4, kBlinkSeconds = 0.15f;

// The pose in an animator's state, such as "hop_8", at its current progress.
SlugMotion MovementOf(const Animator& animator)
{
    const std::string name = animator.StateName().substr(0, animator.StateName().find('_'));
    // `swell` goes 0, 1, 0, so poses made of it begin and end at rest; `wave` makes two turns,
    // whose absolute value gives four hops.
    const float wave = std::sin(kTurn * 2 * animator.Progress()), swell = std::sin(kTurn / 2 * animator.Progress());
    if (name == "hop") return {.way = {0, -24 * std::abs(wave)}};
    if (name == "shake") return {.way = {5 * std::sin(kTurn * 7 * animator.Progress()), 0}};
    if (name == "stretch") return {.scale = {1 - 0.05f * swell, 1 + 0.08f * swell}};
    if (name == "droop") return {.scale = {1 + 0.04f * swell, 1 - 0.08f * swell}};
    if (name == "eating") return {.scale = {1 + 0.05f * swell, 1 - 0.13f * swell}, .lean = 3 * swell};
    if (name == "touch") {  // what it has tossed up lands on its back, at the end and at the start
        const float landing = std::max(0.0f, std::cos(kTurn * animator.Progress()));
        return {.scale = {1 + 0.04f * landing, 1 - 0.07f * landing}};
    }
    if (name == "run") return {.scale = {1 + 0.05f * swell, 1 - 0.05f * swell}, .lean = 7 * swell};
    return {};
}
}

SlugMotion SlugMotion::Of(const Object& slug)
{
    const auto animator = slug.Get<Animator>();
    SlugMotion motion = animator ? MovementOf(*animator) : SlugMotion();

    const float rhythm = static_cast<float>(slug.life().index % 64) * 0.618f;  // each has its own
    // Wraps before it becomes a float, which would grow too coarse; 9600 s are 6000 whole breaths,
    // so breathing does not jump.
    const float time = static_cast<float>(std::fmod(Time::Now() + rhythm, 9600.0));
    const float breathing = kTurn * time / kBreathSeconds;
    motion.breath = (1 - std::cos(breathing)) / 2 * kBreath;
    // Peaks about 0.1 s before the breath does, so the two do not move as one.
    motion.sway = kSwayDegrees * std::sin(breathing - 1.2f);
    // Blinks every 3 to 5 s: a rhythm of 3.09 gives 4.09 s.
    motion.isBlinking = std::fmod(time, 3 + std::fmod(rhythm, 2.0f)) < kBlinkSeconds;
    return motion;
}
