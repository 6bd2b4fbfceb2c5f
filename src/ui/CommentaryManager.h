#pragma once

#include <optional>
#include <string>
#include <unordered_map>
#include <vector>

#include "framework/Singleton.h"
#include "framework/text/Format.h"
#include "framework/text/MessageDataReading.h"
#include "ui/CommentaryController.h"

// Shows messages to the player in a single commentary window. Screens give the message's id, and texts for the
// placeholders {0}, {1}, … These texts are kept for the messages that follow.
class CommentaryManager : public Singleton<CommentaryManager> {
public:
    using Texts = std::vector<std::string>;

    void OnCreate() override;

    // If the window is already open, it shows the new message.
    void ShowWindow(CommentaryWindowTypeEnum type, const std::string& id, const Texts& replace = {});
    // "No" is visible, but disabled. "Yes" is a separate button: see OnClickTutorialEvent.
    void ShowTutorialYesNoWindow(CommentaryWindowTypeEnum type, const std::string& id, const Texts& replace = {});
    void ShowWindow(bool isShow);  // false closes it, and keeps the answer
    bool IsShowWindow() const { return static_cast<bool>(_commentaryController); }

    void SetMessage(const std::string& id);
    void AddMessage(const Texts& ids);
    void SetReplaceString(const Texts& replace);
    void ResetReplaceString();

    // Only while the window is open
    void VisibleWindow(bool isShow);  // false hides the window without closing it
    void SetWindowType(CommentaryWindowTypeEnum type);
    void SetSortingOrder(int order);
    void MovePosition(Vector2 position);
    void SetBackKeyEventOnOkButton() { _commentaryController->SetBackKeyEventOnOkButton(); }
    // From the next ShowWindow on, only a tap on the button turns the page.
    void ConstraintNextCommentButton(bool isConstraint) { _constraintNextCommentButton = isConstraint; }

    // Events of the open window. Each new window needs new subscriptions.
    Stream<Handle<Object>> OnClickYesEvent() const { return _commentaryController->OnClickYesEvent; }
    Stream<Handle<Object>> OnClickNoEvent() const { return _commentaryController->OnClickNoEvent; }
    Stream<Handle<Object>> OnClickOkEvent() const { return _commentaryController->OnClickOkEvent; }
    Stream<Handle<Object>> OnBackKeyEvent() const { return _commentaryController->OnBackKeyEvent; }
    Stream<Handle<Object>> OnTouchScreenEvent() const { return _commentaryController->OnTouchScreenEvent; }
    Stream<Handle<Object>> OnClickTutorialEvent() const { return _commentaryController->OnClickTutotrialButton(); }

    // The answer, also after the window was closed
    bool IsClickTypeOk() const { return Answer() == CommentaryController::ButtonType::OkButton; }
    bool IsClickTypeYes() const { return Answer() == CommentaryController::ButtonType::YesButton; }
    bool IsClickTypeNo() const { return Answer() == CommentaryController::ButtonType::NoButton; }

    // For an unknown id, returns a message that names the id.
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
