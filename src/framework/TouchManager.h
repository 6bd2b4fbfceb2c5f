#pragma once

#include "engine/Stream.h"
#include "engine/Vector.h"
#include "framework/Singleton.h"

// Touches of the world behind the canvases: flicks over it, and taps on what stands in it. What lies over it does not
// hold them up.
class TouchManager : public Singleton<TouchManager> {
public:
    static Stream<Unit> OnRightFlickAsObservable() { return Instance()->_onRightFlick; }
    static Stream<Unit> OnLeftFlickAsObservable() { return Instance()->_onLeftFlick; }
    static Stream<Unit> OnUpFlickAsObservable() { return Instance()->_onUpFlick; }
    static Stream<Unit> OnDownFlickAsObservable() { return Instance()->_onDownFlick; }
    static Stream<Handle<Object>> OnTouchGameObjectAsObservable() { return Instance()->_onTouchGameObject; }

    static Handle<Object> FindTouched();  // under the pointer; may be none

    void OnFrame() override;

private:
    void Tell(Vector2 way) const;

    Subject<> _onRightFlick, _onLeftFlick, _onUpFlick, _onDownFlick;
    Subject<Handle<Object>> _onTouchGameObject;
    Vector2 _touchDownPosition{0, 0};
};
