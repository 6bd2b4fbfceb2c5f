/*
 * Switches a button and its tap trigger together; a null button is ignored.
 */
#include "framework/touch/ButtonUtil.h"

#include "engine/Tween.h"
#include "engine/ui/Button.h"
#include "framework/touch/ObservableTriggers.h"

void ButtonUtil::SetActiveButton(Handle<Button> button, bool active)
{
    // Get instead of GetOrAdd: a button without a trigger stays without one.
    const auto trigger = button ? button->Host()->Get<ObservableSingleTapTrigger>() : nullptr;
    if (!trigger) return;
    button->interactable = active;
    trigger->SetEnabled(active);
    Tween::PauseAll(button->Host());
}
