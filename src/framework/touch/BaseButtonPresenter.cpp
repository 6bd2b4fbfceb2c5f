/*
 * Lets a button be tapped, and switches it on and off together with its tap trigger.
 */
#include "framework/touch/BaseButtonPresenter.h"

#include "framework/touch/ExCustomTrigger.h"
#include "framework/touch/ObservableTriggers.h"

Stream<Handle<Object>> BaseButtonPresenter::OnClickStream() const { return ExCustomTrigger::OnClick(_button, "se_17"); }

void BaseButtonPresenter::SetActive(bool isActive) const
{
    _button->interactable = isActive;
    // Needed besides `interactable`, which the trigger consults only for its animation, not before
    // it emits.
    Host()->GetOrAdd<ObservableSingleTapTrigger>()->SetEnabled(isActive);
}
