#pragma once

#include "engine/Stream.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "ui/AlertDialogAnimation.h"

// A modal message that the player has to answer. An answer closes the window only after a call of `CloseWindowByOk` or
// `CloseWindowByNo`.
class AlertDialog : public AlertDialogAnimation {
public:
    enum class ButtonType { YesButton, NoButton, OkButton, GoButton };

    void OnCreate() override;
    void OnStart() override;
    void OnDestroy() override;

    static bool IsAnySeen();  // a new dialog counts from its second frame on

    const std::string& SystemValue() const { return SystemValueText->text; }
    void SetSystemValue(const std::string& message, HorizontalAlign align = HorizontalAlign::Center);

    void SetActiveOkButton(bool active);  // true: "ok"; false: "yes" and "no". The back key answers "ok" or "no"
    void SetActiveGoButton();
    void DisableButtons();
    void SetInteractiveNoButton(bool isInteractive);  // false: visible, but ignores taps

    void CloseWindowByOk();
    void CloseWindowByNo();

    bool IsClickTypeOk() const { return _buttonType == ButtonType::OkButton; }
    bool IsClickTypeYes() const { return _buttonType == ButtonType::YesButton; }
    bool IsClickTypeNo() const { return _buttonType == ButtonType::NoButton; }
    bool IsClickTypeGo() const { return _buttonType == ButtonType::GoButton; }

    // Each with the dialog's object.
    const Subject<Handle<Object>> OnClickYesEvent, OnClickNoEvent, OnClickOkEvent, OnClickGoEvent;
    const Subject<Handle<Object>> OnTouchScreenEvent;  // anywhere, twice in a second at most

private:
    void ShowOnly(std::initializer_list<Handle<Button>> buttons);
    Handle<Button> ButtonOf(ButtonType answer) const;
    void Answer(ButtonType answer);

    FIELD(Handle<Button>, YesButton, NoButton, OkButton, GoButton);
    FIELD(Handle<Object>, NoBlock);
    FIELD(Handle<Text>, SystemValueText);

    ButtonType _buttonType = ButtonType::YesButton;
    bool _isSeen = false;
};
