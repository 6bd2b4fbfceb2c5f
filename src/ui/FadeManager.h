#pragma once

#include "engine/Stream.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "framework/Singleton.h"
#include "ui/ScreenEnums.h"

// The plane that darkens the screen while worlds and large screens change. From the beginning of a fade-out to the end
// of the next fade-in no touch reaches any canvas.
class FadeManager : public Singleton<FadeManager> {
public:
    FadeManager() { FadeTime = 0.2f; }
    void OnCreate() override;

    static Property<bool> IsFading() { return Instance()->_isFading; }  // also while the screen stays dark
    float FadeTimeValue() const { return FadeTime; }

    // Start a fade; await the result only if needed. A fade-out while the screen is dark, or fading, ends at once.
    Running ExecuteFadeOut() { return Start(FadeOut(SortingOrderEnum::FadePlane)); }
    Running ExecuteFadeIn(float fadetime) { return Start(FadeIn(fadetime)); }
    Routine FadeOut(SortingOrderEnum sortOrder);
    Routine FadeOut(Color color, SortingOrderEnum sortOrder);  // the next fade-in leads back to black
    Routine FadeIn(float fadetime);
    Routine FadeAnimation(float fromAlpha, float toAlpha, float fadetime);

private:
    FIELD(float, FadeTime);
    FIELD(Handle<::Image>, Image);

    Property<bool> _isFading;
    Handle<Raycaster> _graphicRaycaster;
    Handle<CanvasGroup> _canvasGroup;
    Handle<Canvas> _canvas;
};
