#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/InputField.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// Moves a farm from another device to this one, in place of its own. Opened over the title, which returns at the end.
class BackUpPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    Routine Ask();
    Routine MoveIn();
    void Close() const;

    FIELD(Handle<Object>, view7, view8);
    FIELD(Handle<Button>, yesButton, noButton, configurationButton);
    FIELD(Handle<InputField>, inheritingInputField, passwordInputField);
};
