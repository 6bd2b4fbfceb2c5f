#pragma once

#include <functional>
#include <memory>
#include <type_traits>
#include <vector>

#include "engine/Color.h"
#include "engine/Ease.h"
#include "engine/Handle.h"
#include "engine/Routine.h"
#include "engine/Vector.h"

class Object;
class TweenRun;

// Animates a value to a new one, in game time. The start is the value at the tween's first frame. When its target is
// destroyed, it ends without OnComplete. If two tweens change the same value, the one that was started later wins.
class Tween {
public:
    static Tween Scale(Handle<Object> target, Vector3 to, float seconds, Ease ease = Ease::OutQuad);
    static Tween Position(Handle<Object> target, Vector3 to, float seconds, Ease ease = Ease::OutQuad);
    static Tween WorldPosition(Handle<Object> target, Vector3 to, float seconds, Ease ease = Ease::OutQuad);
    static Tween AnchoredPosition(Handle<Object> target, Vector2 to, float seconds, Ease ease = Ease::OutQuad);
    static Tween EulerAngles(Handle<Object> target, Vector3 to, float seconds, Ease ease = Ease::OutQuad);  // the short way
    static Tween Path(Handle<Object> target, std::vector<Vector3> places, float seconds, Ease ease = Ease::Linear);
    // Swings around the present scale, and ends there. `bounce`, from 0 to 1, is the strength of the swings below it.
    static Tween PunchScale(Handle<Object> target, Vector3 by, float seconds, int swings, float bounce);
    template <class Part>
    static Tween Color(Handle<Part> part, ::Color to, float seconds, Ease ease = Ease::OutQuad);
    template <class Part>
    static Tween Alpha(Handle<Part> part, float to, float seconds, Ease ease = Ease::OutQuad);
    template <class Get, class Set, class T = std::decay_t<std::invoke_result_t<Get&>>>
    static Tween Value(Handle<Living> target, Get get, Set set, std::type_identity_t<T> to, float seconds,
                       Ease ease = Ease::OutQuad);

    // Runs tweens in a row, as added by Then, With and ThenWait: call these only on a sequence. An empty one ends with
    // the frame's tweens, never inside this call.
    static Tween Sequence(Handle<Living> target);
    Tween Then(const Tween& next) const;
    Tween With(const Tween& beside) const;  // begins together with the one before
    Tween ThenWait(float seconds) const;

    Tween Times(int rounds) const;  // repeats it, each time from its start
    Tween Loop() const;             // without end
    Tween Swing() const;            // back and forth, without end

    // Replaces an earlier callback.
    Tween OnComplete(std::function<void()> call) const;

    bool IsRunning() const;  // also while it is paused
    void Pause() const;
    void Resume() const;

    static void PauseAll(Handle<Living> target);
    static void KillAll(Handle<Living> target);

private:
    // Reads the start value, and returns the function that sets the value for a progress from 0 to 1.
    using Track = std::function<std::function<void(float)>()>;
    static Tween Start(Handle<Living> target, Track track, float seconds, Ease ease);
    explicit Tween(std::shared_ptr<TweenRun> run) : _run(std::move(run)) {}

    template <class T>
    static T Between(const T& from, const T& to, float part) { return from + (to - from) * part; }
    static ::Color Between(const ::Color& from, const ::Color& to, float part);

    std::shared_ptr<TweenRun> _run;
};

// Waits until the tween is no longer running, for whatever reason.
inline WaitAwaiter<ConditionWait> operator co_await(const Tween& tween)
{
    return Until([tween] { return !tween.IsRunning(); });
}

template <class Get, class Set, class T>
Tween Tween::Value(Handle<Living> target, Get get, Set set, std::type_identity_t<T> to, float seconds, Ease ease)
{
    const auto track = [get, set, to]() mutable -> std::function<void(float)> {
        return [set, from = T(get()), to](float part) mutable { set(part == 1 ? to : Between(from, to, part)); };
    };
    return Start(target, track, seconds, ease);
}

template <class Part>
Tween Tween::Color(Handle<Part> part, ::Color to, float seconds, Ease ease)
{
    return Value(part, [part] { return part->color; }, [part](::Color now) { part->color = now; }, to, seconds, ease);
}

template <class Part>
Tween Tween::Alpha(Handle<Part> part, float to, float seconds, Ease ease)
{
    const auto alpha = [part]() -> float& {
        if constexpr (requires { part->alpha; }) return part->alpha;
        else return part->color.a;
    };
    return Value(part, alpha, [alpha](float now) { alpha() = now; }, to, seconds, ease);
}
