#pragma once

#include <optional>
#include <string>
#include <unordered_map>
#include <vector>

#include "framework/Format.h"
#include "framework/MessageDataReading.h"
#include "framework/Singleton.h"
#include "ui/CommentaryController.h"

// Whoever has something to tell the player does it here: screens name a message, and the one window types it out. The
// texts given for its places {0}, {1}, … stay for the messages that follow.
class CommentaryManager : public Singleton<CommentaryManager> {
public:
    using Texts = std::vector<std::string>;

    void OnCreate() override;

    // One that is open says the new message.
    void ShowWindow(CommentaryWindowTypeEnum type, const std::string& id, const Texts& replace = {});
    // "No" can be seen, but not chosen; "yes" is a button of its own.
    void ShowTutorialYesNoWindow(CommentaryWindowTypeEnum type, const std::string& id, const Texts& replace = {});
    void ShowWindow(bool isShow);  // false closes it, and keeps the answer
    bool IsShowWindow() const { return static_cast<bool>(_commentaryController); }

    void SetMessage(const std::string& id);
    void AddMessage(const Texts& ids);
    void SetReplaceString(const Texts& replace);
    void ResetReplaceString();

    // When it is open
    void VisibleWindow(bool isShow);  // hidden, it goes on talking
    void SetWindowType(CommentaryWindowTypeEnum type);
    void SetSortingOrder(int order);
    void MovePosition(Vector2 position);
    void SetBackKeyEventOnOkButton() { _commentaryController->SetBackKeyEventOnOkButton(); }
    // From the next one on, pages are turned with the button only.
    void ConstraintNextCommentButton(bool isConstraint) { _constraintNextCommentButton = isConstraint; }

    // Of the open window, which they come with
    Stream<Handle<Object>> OnClickYesEvent() const { return _commentaryController->OnClickYesEvent; }
    Stream<Handle<Object>> OnClickNoEvent() const { return _commentaryController->OnClickNoEvent; }
    Stream<Handle<Object>> OnClickOkEvent() const { return _commentaryController->OnClickOkEvent; }
    Stream<Handle<Object>> OnBackKeyEvent() const { return _commentaryController->OnBackKeyEvent; }
    Stream<Handle<Object>> OnTouchScreenEvent() const { return _commentaryController->OnTouchScreenEvent; }
    Stream<Handle<Object>> OnClickTutorialEvent() const { return _commentaryController->OnClickTutotrialButton(); }

    // The answer; the last one when it is closed
    bool IsClickTypeOk() const { return Answer() == CommentaryController::ButtonType::OkButton; }
    bool IsClickTypeYes() const { return Answer() == CommentaryController::ButtonType::YesButton; }
    bool IsClickTypeNo() const { return Answer() == CommentaryController::ButtonType::NoButton; }

    // What is missing is said, too.
    CommentaryMessageElement GetCommentaryMessage(const std::string& id) const;
    std::string GetCommentatorName(int id) const;

private:
    void ShowWindow(CommentaryWindowTypeEnum type, const std::string& id, const Texts& replace, bool isTutorial);
    std::optional<CommentaryController::ButtonType> Answer() const;
    std::string NextWords(const std::string& id) const;

    Handle<CommentaryController> _commentaryController;
    std::optional<CommentaryController::ButtonType> _lastAnswer;
    bool _constraintNextCommentButton = false;
    std::vector<FormatArgument> _commentaryReplaceString;
    std::unordered_map<std::string, CommentaryMessageElement> _commentaryMessageData;
    std::unordered_map<int, std::string> _commentatorNameData;
};
