#pragma once

#include "engine/Stream.h"
#include "engine/Vector.h"
#include "framework/Singleton.h"

// Touches of the world behind the canvases: flicks, and taps on its objects. Canvases in front of it do not block them.
class TouchManager : public Singleton<TouchManager> {
public:
    static Stream<Unit> OnRightFlickAsObservable() { return Instance()->_onRightFlick; }
    static Stream<Unit> OnLeftFlickAsObservable() { return Instance()->_onLeftFlick; }
    static Stream<Unit> OnUpFlickAsObservable() { return Instance()->_onUpFlick; }
    static Stream<Unit> OnDownFlickAsObservable() { return Instance()->_onDownFlick; }
    static Stream<Handle<Object>> OnTouchGameObjectAsObservable() { return Instance()->_onTouchGameObject; }

    static Handle<Object> FindTouched();  // under the pointer, or null

    void OnFrame() override;

private:
    void Tell(Vector2 way) const;

    Subject<> _onRightFlick, _onLeftFlick, _onUpFlick, _onDownFlick;
    Subject<Handle<Object>> _onTouchGameObject;
    Vector2 _touchDownPosition{0, 0};
};
