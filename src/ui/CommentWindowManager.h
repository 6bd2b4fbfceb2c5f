#pragma once

#include "engine/ui/Image.h"
#include "framework/BasePresenter.h"
#include "ui/AlertDialog.h"
#include "ui/ScreenEnums.h"

// A small window with a comment by the trainer or the farmer, and a dialog if needed. Unlike the advisor's window, it
// shows any text. A tap on AlphaBlockPanel closes it.
class CommentWindowManager : public BasePresenter {
public:
    using Type = CommentWindowTypeEnum;

    void OnStart() override;

    // Call this before the window starts. It types the comment then.
    void SetUp(bool alphaBlockPanel, Type commentType, const std::string& commentValue, bool activeAlertDialog);
    void SetActiveBlockPanel() { BlockPanel->SetActive(true); }  // blocks taps on what is behind the window
    void SetCommentValue(const std::string& value);              // types another comment

    Handle<::AlertDialog> AlertDialog() const { return alertDialog; }

private:
    FIELD(Handle<Object>, BlockPanel, NextCommentArrow);
    FIELD(Handle<Button>, AlphaBlockPanel);
    FIELD(Handle<Image>, CommentImage);
    FIELD(Handle<Text>, CommentTypeValue, CommentValue);
    FIELD(Handle<::AlertDialog>, alertDialog);
    FIELD(Sprite, TrainingMaster, FarmMaster);

    std::string _comment;
    Running _typing;
};
