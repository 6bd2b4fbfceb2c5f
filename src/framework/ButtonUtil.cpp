/*
 * Switches a button off as a whole: its own flag, its tap trigger and its running tweens.
 */
#include "framework/ButtonUtil.h"

#include "engine/Tween.h"
#include "engine/ui/Button.h"
#include "framework/ObservableTriggers.h"

void ButtonUtil::DisableButton(Handle<Button> button)
{
    const auto trigger = button ? button->Host()->Get<ObservableSingleTapTrigger>() : nullptr;
    // A null button and one without a trigger both end here, unchanged.
    if (!trigger) return;
    button->interactable = false;
    trigger->SetEnabled(false);
    Tween::PauseAll(button->Host());
}
