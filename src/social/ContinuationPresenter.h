/*
 * Declares the presenter for the continuation pages. OnStart starts Lead, which awaits
 * ChoosePassword, which in turn awaits IsCodeIssued until a code has been made.
 */
#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/InputField.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// Issues a code with which another device can open the farm. The player chooses the password for it.
class ContinuationPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    Routine Lead();
    Routine ChoosePassword();
    RoutineOf<bool> IsCodeIssued();
    void TurnTo(const Handle<Object>& page, bool hasWayBack) const;
    void ShowCode(bool isHidden);
    void Close() const;

    FIELD(Handle<Object>, view1, view2, view3, view5, view6);
    FIELD(Handle<Button>, view1NextButton, view2YesButton, view2NoButton, view3SettingButton, view5YesButton,
          view5NoButton, view6ShowButton, view6ReContinuationButton, backButton);
    FIELD(Handle<InputField>, view3PasswordInputField, view3ConfirmInputField);
    FIELD(Handle<Text>, view6IdValue, view6PasswordValue, view6ExpireValue, view6ShowButtonText);

    // Whether view6 masks the password now. ShowCode sets it, and view6ShowButton passes its
    // opposite to ShowCode.
    bool _isHidden = true;
};
