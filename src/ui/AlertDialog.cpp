#include "ui/AlertDialog.h"

#include <algorithm>

#include "framework/AudioManager2.h"
#include "framework/ExCustomTrigger.h"
#include "framework/ExGameObject.h"
#include "framework/GlobalValue.h"
#include "framework/ObservableTriggers.h"
#include "ui/BackKey.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<AlertDialog> kType;
}

void AlertDialog::OnCreate()
{
    AlertDialogAnimation::OnCreate();
    GlobalValue::_isSystemWindowShown = true;
}

void AlertDialog::OnDestroy() { GlobalValue::_isSystemWindowShown = false; }

void AlertDialog::OnStart()
{
    const auto answerByTap = [this](Handle<Button> button, const char* sound, ButtonType buttonType, const auto& event) {
        ExCustomTrigger::OnClick(button, sound).Subscribe(this, [=, this] { Answer(buttonType, event); });
    };
    answerByTap(OkButton, "se_16", ButtonType::OkButton, OnClickOkEvent);
    answerByTap(YesButton, "se_16", ButtonType::YesButton, OnClickYesEvent);
    answerByTap(NoButton, "se_17", ButtonType::NoButton, OnClickNoEvent);
    answerByTap(GoButton, "se_16", ButtonType::GoButton, OnClickGoEvent);
    ExCustomTrigger::OnScreenTouch(this).Subscribe(this, [this] { OnTouchScreenEvent.Next(Host()); });
}

void AlertDialog::Answer(ButtonType buttonType, const Subject<Handle<Object>>& event)
{
    _buttonType = buttonType;
    event.Next(Host());
}

void AlertDialog::SetActiveOkButton(bool active)
{
    const auto answerByKey = [this](Handle<Button> button, const char* sound, ButtonType buttonType, const auto& event) {
        const auto mayAct = [button] { return button->interactable && LevelManager2::Instance()->IsEnableEventSystem(); };
        OnBackKey(button->Host(), mayAct).First().Subscribe(this, [=, this] {
            AudioManager2::Instance()->PlaySE(sound);
            Answer(buttonType, event);
        });
    };
    if (active) {
        ShowOnly({OkButton});
        answerByKey(OkButton, "se_16", ButtonType::OkButton, OnClickOkEvent);
    } else {
        ShowOnly({YesButton, NoButton});
        answerByKey(NoButton, "se_17", ButtonType::NoButton, OnClickNoEvent);
    }
}

void AlertDialog::SetActiveGoButton() { ShowOnly({GoButton}); }
void AlertDialog::DisableButtons() { ShowOnly({}); }

void AlertDialog::ShowOnly(std::initializer_list<Handle<Button>> buttons)
{
    for (const auto& button : {YesButton, NoButton, OkButton, GoButton})
        button->Host()->SetActive(std::ranges::find(buttons, button) != buttons.end());
}

void AlertDialog::SetInteractiveNoButton(bool isInteractive)
{
    NoButton->interactable = isInteractive;
    NoButton->Host()->GetOrAdd<ObservableSingleTapTrigger>()->SetEnabled(isInteractive);
}

void AlertDialog::CloseWindowByOk() { OnClickOkEvent.Subscribe(this, ExGameObject::SafeDestroyRootGameObject); }
void AlertDialog::CloseWindowByNo() { OnClickNoEvent.Subscribe(this, ExGameObject::SafeDestroyRootGameObject); }
