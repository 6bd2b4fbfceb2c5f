#pragma once

#include "ui/AlertDialog.h"
#include "ui/ScreenEnums.h"

// A screen that asks for a decision: somebody comments on it, and the player answers in a dialog or with buttons.
class CanvasConfirmPresenter : public Component {
public:
    // `activeAlphaBlockPanel`: the player can tap the whole screen, see ScreenButton. Else it is blocked.
    void SetUp(ConfirmWindowTypeEnum commentType, bool activeAlphaBlockPanel, bool activeAlertDialog);
    void SetCommentValue(const std::string& comment, bool activeNextCommentArrow);  // the arrow appears after it
    void SetActiveButtons(bool active) { Buttons->SetActive(active); }

    Handle<::AlertDialog> AlertDialog() const { return alertDialog; }
    Handle<Button> ScreenButton() const { return AlphaBlockButton; }

private:
    FIELD(Handle<Object>, AlphaBlockPanel, BlockPanel, NextCommentArrow, Buttons);
    FIELD(Handle<Button>, AlphaBlockButton);
    FIELD(Handle<Text>, TypeValue, CommentValue);
    FIELD(Handle<::AlertDialog>, alertDialog);

    Running _typing;
};
