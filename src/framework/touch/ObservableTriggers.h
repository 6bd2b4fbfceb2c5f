#pragma once

#include <optional>
#include <string>

#include "engine/Component.h"
#include "engine/Stream.h"
#include "engine/ui/Pointer.h"

// Components that turn touches of a button into streams. Each is on the button's object, ends its streams when that is
// destroyed, and emits nothing while it is disabled.

class ObservableSingleTapTrigger : public Component, public TapHandler {
public:
    // Each tap plays the sound and animates the button. The last call sets both for all subscribers.
    Stream<Handle<Object>> OnSingleTapAsObservable(const std::string& seKey, bool animation);
    void ForceOnNext(int clickCount);  // emits taps without a sound, even while disabled

    void OnTap(const PointerEvent& event) override;
    void OnDestroy() override;

private:
    std::optional<Subject<Handle<Object>>> _onSingleTap;  // empty until OnSingleTapAsObservable is called
    std::string _seKey;
    bool _animation = false;
};

// Emits if there are two taps within half a second, and no third.
class ObservableDoubleTapTrigger : public Component, public TapHandler {
public:
    Stream<Handle<Object>> OnDoubleTapAsObservable() const { return _onDoubleTap; }

    void OnTap(const PointerEvent& event) override;
    void OnDestroy() override { _onDoubleTap.End(); }

private:
    Subject<Handle<Object>> _onDoubleTap;
    int _taps = 0;
};

// Emits once when the button has been held for that time, in real time.
class ObservableLongTapTrigger : public Component, public PressHandler {
public:
    ObservableLongTapTrigger() { IntervalSecond = 0.6f; }
    Stream<Handle<Object>> OnLongTapAsObservable() const { return _onLongTap; }

    void OnPress(const PointerEvent& event) override;
    void OnRelease(const PointerEvent&) override { _raiseTime.reset(); }
    void OnFrame() override;
    void OnDestroy() override { _onLongTap.End(); }

    FIELD(float, IntervalSecond);

private:
    Subject<Handle<Object>> _onLongTap;
    std::optional<double> _raiseTime;
};

// Emits at the press, and repeatedly while the button is held.
class ObservableSingleLongDownTrigger : public Component, public PressHandler {
public:
    // Frames of play from the press to the first repeat, and from each repeat to the next.
    Stream<Unit> OnSingleLongDownAsObservable(int repeatStartFrame, int repeatSpanFrame) const;

    void OnPress(const PointerEvent&) override { _onPointerDown.Next(); }
    void OnRelease(const PointerEvent&) override { _onPointerUp.Next(); }
    void OnDestroy() override;

private:
    Subject<> _onPointerDown, _onPointerUp;
};
