/*
 * Shows a message with a chosen set of buttons and reports the answer through one event per
 * button. Taps and the back key both go through Answer, which stores the type and then fires the
 * event. Two counters shared by all dialogs tell the rest of the game whether one exists and
 * whether one has started. The second also feeds IsAnySeen.
 */
#include "ui/AlertDialog.h"

#include <algorithm>
#include <array>

#include "framework/ExGameObject.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "framework/touch/ObservableTriggers.h"
#include "ui/BackKey.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<AlertDialog> kType;

int dialogs = 0, seenDialogs = 0;  // counted, since one may open before the last is destroyed

const char* SoundOf(AlertDialog::ButtonType answer)
{
    return answer == AlertDialog::ButtonType::NoButton ? "se_17" : "se_16";
}
}

void AlertDialog::OnCreate()
{
    AlertDialogAnimation::OnCreate();
    GlobalValue::_isSystemWindowShown = ++dialogs > 0;
}

void AlertDialog::OnDestroy()
{
    // Closing one of two dialogs leaves the count at 1, so the flag stays set for the other.
    GlobalValue::_isSystemWindowShown = --dialogs > 0;
    // Subtracts 0 for a dialog destroyed before its OnStart, which never added itself to this
    // count.
    seenDialogs -= _isSeen;
}

bool AlertDialog::IsAnySeen() { return seenDialogs > 0; }

void AlertDialog::OnStart()
{
    _isSeen = true;
    ++seenDialogs;
    for (const auto answer : {ButtonType::YesButton, ButtonType::NoButton, ButtonType::OkButton, ButtonType::GoButton})
        ExCustomTrigger::OnClick(ButtonOf(answer), SoundOf(answer)).Subscribe(this, [=, this] { Answer(answer); });
    ExCustomTrigger::OnScreenTouch(this).Subscribe(this, [this] { OnTouchScreenEvent.Next(Host()); });
}

Handle<Button> AlertDialog::ButtonOf(ButtonType answer) const
{
    // The order must match ButtonType, whose value is the index. The same holds for the events in
    // Answer.
    return std::array{YesButton, NoButton, OkButton, GoButton}[static_cast<std::size_t>(answer)];
}

void AlertDialog::Answer(ButtonType answer)
{
    // Stored before the event fires, so that a subscriber can already ask IsClickTypeYes and its
    // siblings.
    _buttonType = answer;
    const std::array events{OnClickYesEvent, OnClickNoEvent, OnClickOkEvent, OnClickGoEvent};
    events[static_cast<std::size_t>(answer)].Next(Host());
}

void AlertDialog::SetSystemValue(const std::string& message, HorizontalAlign align)
{
    SystemValueText->text = message;
    SystemValueText->align = align;
}

void AlertDialog::SetActiveOkButton(bool active)
{
    if (active) ShowOnly({OkButton});
    else ShowOnly({YesButton, NoButton});

    const auto answer = active ? ButtonType::OkButton : ButtonType::NoButton;
    const auto button = ButtonOf(answer);
    // Evaluated when the key is pressed, not now. A "no" button disabled by SetInteractiveNoButton
    // therefore blocks the back key as well.
    const auto mayAct = [=] { return button->interactable && LevelManager2::Instance()->IsEnableEventSystem(); };
    // First() lets the back key answer once per call of this method.
    OnBackKey(button->Host(), mayAct, SoundOf(answer)).First().Subscribe(this, [=, this] { Answer(answer); });
}

void AlertDialog::SetActiveGoButton() { ShowOnly({GoButton}); }
void AlertDialog::DisableButtons() { ShowOnly({}); }

void AlertDialog::SetInteractiveNoButton(bool isInteractive)
{
    // The button, its tap trigger and the blocking object change together, so the look and the
    // reaction to taps agree.
    NoButton->interactable = isInteractive;
    NoButton->Host()->GetOrAdd<ObservableSingleTapTrigger>()->SetEnabled(isInteractive);
    NoBlock->SetActive(!isInteractive);
}

void AlertDialog::ShowOnly(std::initializer_list<Handle<Button>> buttons)
{
    // Sets all four buttons, on or off, so nothing remains from an earlier call, and an empty list
    // hides them all.
    for (const auto& button : {YesButton, NoButton, OkButton, GoButton})
        button->Host()->SetActive(std::ranges::find(buttons, button) != buttons.end());
}

// Bound to the event rather than the button, so an "ok" given by the back key closes the window
// too.
void AlertDialog::CloseWindowByOk() { OnClickOkEvent.Subscribe(this, ExGameObject::SafeDestroyRootGameObject); }
void AlertDialog::CloseWindowByNo() { OnClickNoEvent.Subscribe(this, ExGameObject::SafeDestroyRootGameObject); }
