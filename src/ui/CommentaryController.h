#pragma once

#include <deque>

#include "engine/Stream.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BaseMonoBehaviour.h"
#include "ui/ScreenEnums.h"

// The window in which somebody talks: types out page after page, and then waits for a touch or an answer.
class CommentaryController : public BaseMonoBehaviour {
public:
    enum class ButtonType { YesButton, NoButton, OkButton };

    CommentaryController();
    void OnCreate() override { DisableButtons(); }
    void OnStart() override;

    void SetMessage(const std::string& str1, const std::string& str2);  // replaces the current one
    void AddMessage(const std::string& str1, const std::string& str2);  // appends to it
    // Does nothing if this speaker is already shown: `faceId` changes only with the speaker.
    void SetCommentator(const std::string& name, int commentatorId, int faceId);
    void SetWindowType(CommentaryWindowTypeEnum type, bool isTutorial);
    void SetBackKeyEventOnOkButton();
    void MovePosition(Vector2 way) const;

    void EnableOkButton();
    void EnableYesNoButton();
    void DisableButtons();

    ButtonType buttonType() const { return _buttonType; }  // the last answer
    bool IsClickTypeOk() const { return _buttonType == ButtonType::OkButton; }
    bool IsClickTypeYes() const { return _buttonType == ButtonType::YesButton; }
    bool IsClickTypeNo() const { return _buttonType == ButtonType::NoButton; }

    // Each sends the window's object.
    const Subject<Handle<Object>> OnClickYesEvent, OnClickNoEvent, OnClickOkEvent, OnBackKeyEvent, OnTouchScreenEvent;
    Stream<Handle<Object>> OnClickTutotrialButton() const;

    FIELD(float, SkipTouchCoolDownTime);       // between two touches, in milliseconds
    FIELD(bool, ConstraintNextCommentButton);  // pages are turned with the button only

private:
    Routine Speak();
    Routine TypePage(std::string page);
    void EndMessage();
    void Answer(ButtonType buttonType, const Subject<Handle<Object>>& event);
    void ShowOnly(std::initializer_list<Handle<Button>> buttons);
    Stream<Unit> OnGoOn(float coolDownTime) const;

    FIELD(Handle<Object>, Commentary, TransparentBlockPanel, SemitransparentBlockPanel, Arrow, CompleteArrow, Answers,
          NoBlock);
    FIELD(Handle<Image>, FaceSpineValue);
    FIELD(Handle<Text>, TypeValue, CommentValue);
    FIELD(Handle<Button>, NextCommentButton, YesButton, NoButton, OkButton, TutorialButton);

    ButtonType _buttonType = ButtonType::YesButton;
    CommentaryWindowTypeEnum _windowType = CommentaryWindowTypeEnum::WindowOnly;
    bool _isTutorial = false;
    std::deque<std::string> _messageQueue;
    Running _speaking;
    bool _isHurried = false;  // a touch completes the page
    int _commentatorId = 0;
};
