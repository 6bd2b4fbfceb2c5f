/*
 * Turns the pointer events of a button into taps, double taps, long taps and repeats. The handlers
 * keep what little state a gesture needs, such as a count or a due time, and emit through subjects
 * that OnDestroy ends. Single taps differ in that their subject is created on demand, and a tap
 * before that has no effect.
 */
#include "framework/touch/ObservableTriggers.h"

#include "engine/Time.h"
#include "engine/Tween.h"
#include "engine/ui/Button.h"
#include "framework/AudioManager2.h"

namespace {
const ComponentType<ObservableSingleTapTrigger> kSingleTap;
const ComponentType<ObservableLongTapTrigger> kLongTap;
}

Stream<Handle<Object>> ObservableSingleTapTrigger::OnSingleTapAsObservable(const std::string& seKey, bool animation)
{
    _seKey = seKey;
    _animation = animation;
    // Created once, so that callers share one stream; only the sound and the animation are
    // replaced.
    if (!_onSingleTap) _onSingleTap.emplace();
    return *_onSingleTap;
}

void ObservableSingleTapTrigger::ForceOnNext(int clickCount)
{
    if (!_onSingleTap) return;
    const auto taps = *_onSingleTap;  // a subscriber may destroy the button
    for (const auto button = Host(); clickCount > 0; --clickCount) taps.Next(button);
}

void ObservableSingleTapTrigger::OnTap(const PointerEvent&)
{
    if (!_onSingleTap) return;
    if (!_seKey.empty()) AudioManager2::Instance()->PlaySE(_seKey);
    // Only the animation depends on `interactable`; the tap is emitted below in either case.
    if (const auto button = Host()->Get<Button>(); _animation && button && button->interactable) {
        constexpr float kSeconds = 0.1f;
        Tween::Scale(Host(), {1.2f, 1.2f, 1}, kSeconds);
        Tween::Scale(Host(), {1, 1, 1}, kSeconds);  // at the same time: the button swells only shortly
    }
    _onSingleTap->Next(Host());
}

void ObservableSingleTapTrigger::OnDestroy()
{
    if (_onSingleTap) _onSingleTap->End();
}

void ObservableDoubleTapTrigger::OnTap(const PointerEvent&)
{
    constexpr double kSeconds = 0.5;
    // Only the first tap starts the timer; others just raise the count. After half a second a
    // count of 2 emits, while 1 or 3 do not, and the exchange sets it to 0 for the next round.
    if (++_taps > 1) return;
    Timer(kSeconds).Subscribe(this, [this] {
        if (std::exchange(_taps, 0) == 2) _onDoubleTap.Next(Host());
    });
}

void ObservableLongTapTrigger::OnPress(const PointerEvent&)
{
    constexpr double kRounding = 1e-6;  // IntervalSecond is a float
    // As a float, 0.6 is about 0.60000002. Without the subtraction, a frame exactly 0.6 seconds
    // after the press would come too early.
    _raiseTime = Time::RealSinceStart() + IntervalSecond - kRounding;
}

void ObservableLongTapTrigger::OnFrame()
{
    if (!_raiseTime || Time::RealSinceStart() < *_raiseTime) return;
    // Cleared before emitting, so that one press emits only once. OnRelease clears it too, which
    // cancels a short press.
    _raiseTime.reset();
    _onLongTap.Next(Host());
}

Stream<Unit> ObservableSingleLongDownTrigger::OnSingleLongDownAsObservable(int repeatStartFrame,
                                                                           int repeatSpanFrame) const
{
    // Each press opens its own inner stream and notes its frame. With a start of 30 and a span of
    // 5, a press in frame 100 emits at once, then in frames 130, 135 and so on until the release.
    return _onPointerDown.SelectMany([=, this] {
        const auto isDue = [from = Time::FrameOfPlay() + repeatStartFrame] { return Time::FrameOfPlay() >= from; };
        const auto repeats = EveryFrame(Host()).Where(isDue).ThrottleFirstFrames(repeatSpanFrame);
        return Stream<Unit>::Of({}).Merge(repeats.TakeUntil(_onPointerUp));
    });
}

void ObservableSingleLongDownTrigger::OnDestroy()
{
    _onPointerDown.End();
    _onPointerUp.End();
}
