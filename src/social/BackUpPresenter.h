#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/InputField.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// Opens a farm of another device here, in place of this one's. The title waits below, and comes back when it closes.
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
