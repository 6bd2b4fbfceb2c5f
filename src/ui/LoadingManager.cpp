/*
 * Switches one object on and off; a FadeParallel show also starts a routine that hides it once no
 * fade is running.
 */
#include "ui/LoadingManager.h"

#include "ui/FadeManager.h"

namespace {
const ComponentType<LoadingManager> kType;
}

void LoadingManager::Show(ShowType type)
{
    if (IsShow()) return;
    _showType = type;
    LoadingGameObject->SetActive(true);
    if (type == ShowType::FadeParallel) _deactiveGameObjectRoutine = Start(HideAfterFade());
}

void LoadingManager::Hide(HideType type)
{
    if (type == HideType::Weak && _showType != ShowType::Normal) return;
    // Otherwise the waiting routine could hide what a later Show() has opened.
    _deactiveGameObjectRoutine.Stop();
    LoadingGameObject->SetActive(false);
}

Routine LoadingManager::HideAfterFade()
{
    // Gives a fade that starts in the same frame time to raise its flag.
    co_await NextFrame();
    co_await Until([] { return !FadeManager::IsFading().Value(); });
    LoadingGameObject->SetActive(false);
}
