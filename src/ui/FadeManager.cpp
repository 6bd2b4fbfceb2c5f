/*
 * Drives the alpha of one plane and a flag that says whether the screen is fading or dark. FadeOut
 * raises the flag, darkens the plane and then lets it catch touches; FadeIn clears the plane and
 * lowers the flag last. A subscriber to the flag switches the event system, so a fade-out needs a
 * later fade-in to give touches back.
 */
#include "ui/FadeManager.h"

#include <cmath>

#include "engine/Time.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<FadeManager> kType;
constexpr float kFadeOutSeconds = 0.2f;
constexpr Color kBlack(0, 0, 0);
}

void FadeManager::OnCreate()
{
    if (RemoveSecond()) return;
    _graphicRaycaster = Host()->Get<Raycaster>();
    _canvasGroup = Host()->Get<CanvasGroup>();
    _canvas = Host()->Get<Canvas>();
    Start([this]() -> Routine {
        co_await NextFrame();
        _isFading.Subscribe(this, [](bool isFading) { LevelManager2::SetActiveEventSystem(!isFading); });
    });
}

Routine FadeManager::FadeOut(SortingOrderEnum sortOrder) { return FadeOut(Image->color, sortOrder); }

Routine FadeManager::FadeOut(Color color, SortingOrderEnum sortOrder)
{
    if (_isFading.Value()) co_return;
    _canvas->order = static_cast<int>(sortOrder);
    _isFading.Set(true);
    Image->color = color;
    co_await FadeAnimation(0, 1, kFadeOutSeconds);
    // A fade-in may have ended during the animation; the plane must then not catch touches.
    if (_isFading.Value()) _graphicRaycaster->SetEnabled(true);
}

Routine FadeManager::FadeIn(float fadetime)
{
    _graphicRaycaster->SetEnabled(false);
    co_await FadeAnimation(1, 0, fadetime);
    _graphicRaycaster->SetEnabled(false);  // an unfinished fade-out may have enabled it again
    Image->color = kBlack;
    _isFading.Set(false);
}

Routine FadeManager::FadeAnimation(float fromAlpha, float toAlpha, float fadetime)
{
    for (float elapsed = 0; elapsed <= fadetime; elapsed += Time::Delta()) {
        // With a fadetime of 0 the loop still runs once, and the 1 avoids 0 / 0.
        _canvasGroup->alpha = std::lerp(fromAlpha, toAlpha, fadetime > 0 ? elapsed / fadetime : 1);
        co_await NextFrame();
    }
    _canvasGroup->alpha = toAlpha;
    co_await NextFrame();  // draws the final state before the caller changes anything behind the plane
}
