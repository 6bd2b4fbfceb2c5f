#pragma once

#include <optional>
#include <string>

#include "engine/Component.h"
#include "engine/Stream.h"
#include "engine/ui/Pointer.h"

// What turns touches of a button into streams. Each stands on the button's object, ends its streams with it, and says
// nothing while it is switched off.

class ObservableSingleTapTrigger : public Component, public TapHandler {
public:
    // Every tap sounds and moves the button as the last one who asked wants it, for all who listen.
    Stream<Handle<Object>> OnSingleTapAsObservable(const std::string& seKey, bool animation);
    void ForceOnNext(int clickCount);  // as if it were tapped, in silence; also while it is switched off

    void OnTap(const PointerEvent& event) override;
    void OnDestroy() override;

private:
    std::optional<Subject<Handle<Object>>> _onSingleTap;  // none before somebody asks
    std::string _seKey;
    bool _animation = false;
};

// Two taps within half a second, and no third.
class ObservableDoubleTapTrigger : public Component, public TapHandler {
public:
    Stream<Handle<Object>> OnDoubleTapAsObservable() const { return _onDoubleTap; }

    void OnTap(const PointerEvent& event) override;
    void OnDestroy() override { _onDoubleTap.End(); }

private:
    Subject<Handle<Object>> _onDoubleTap;
    int _taps = 0;
};

// Once, when it has been held for so long in real time.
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

// At once, and again and again while it is held.
class ObservableSingleLongDownTrigger : public Component, public PressHandler {
public:
    // Counted in frames of play from the press, then from each repeat to the next.
    Stream<Unit> OnSingleLongDownAsObservable(int repeatStartFrame, int repeatSpanFrame) const;

    void OnPress(const PointerEvent&) override { _onPointerDown.Next(); }
    void OnRelease(const PointerEvent&) override { _onPointerUp.Next(); }
    void OnDestroy() override;

private:
    Subject<> _onPointerDown, _onPointerUp;
};
