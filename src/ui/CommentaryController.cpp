/*
 * Plays a message as a queue of pages. SetMessage fills the queue and starts Speak, which has
 * TypePage write each page and waits for a touch between two of them; EndMessage then shows the
 * arrow or the buttons that fit the window type, so SetWindowType has to be called before the last
 * page ends. A touch can thus complete a page, turn it or finish the message, depending on
 * _isHurried, Speak and CompleteArrow. Answers leave through the Subjects; hiding the window is
 * left to whoever listens.
 */
#include "ui/CommentaryController.h"

#include <algorithm>

#include "data/UserModel.h"
#include "engine/Time.h"
#include "framework/enums/ZekkenColorEnum.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "framework/touch/ObservableTriggers.h"
#include "race/sim/GameRacerModel.h"
#include "ui/BackKey.h"
#include "ui/Nod.h"
#include "ui/TypedLine.h"

namespace {
const ComponentType<CommentaryController> kType;

constexpr float kEndCoolDownTime = 500;      // milliseconds; keeps a second touch from closing the window
constexpr double kSecondsPerLetter = 0.004;  // short, so that players need not skip what they know

bool IsNoDialogShown() { return !GlobalValue::_isSystemWindowShown; }

// The farmer has a hat for the hot months and a cap for the others.
int PortraitId(int commentatorId)
{
    constexpr int kFarmer = 1, kInHat = 10001, kInCap = 10002;
    if (commentatorId != kFarmer) return commentatorId;
    const auto owner = UserModel::Player();
    // May to August, both included; without a player it is the cap.
    const bool isHot = owner && owner->InGameMonth() >= 5 && owner->InGameMonth() <= 8;
    return isHot ? kInHat : kInCap;
}

// During a race, a jockey's portrait has the colour of the player's gate.
Sprite Portrait(int commentatorId, int faceId)
{
    // The farmer, 1, with face 2 in June gives "people/10001_2".
    const Sprite portrait(Format("people/{0}_{1}", {PortraitId(commentatorId), faceId}));
    const auto ridden = GameRacerModel::Get()->FindPlayer();
    return ridden ? portrait.Styled(ExZekkenColorEnum::StyleSheet(ridden->Id())) : portrait;
}
}

CommentaryController::CommentaryController()
{
    SkipTouchCoolDownTime = 10;
}

void CommentaryController::OnStart()
{
    ExCustomTrigger::OnClick(OkButton).Subscribe(this, [this] { Answer(ButtonType::OkButton, OnClickOkEvent); });
    ExCustomTrigger::OnClick(YesButton).Subscribe(this, [this] { Answer(ButtonType::YesButton, OnClickYesEvent); });
    const auto sayNo = [this] { Answer(ButtonType::NoButton, OnClickNoEvent); };
    ExCustomTrigger::OnClick(NoButton, "se_17").Subscribe(this, sayNo);
    // EndMessage makes the no button not interactable in the tutorial, which shuts out the back
    // key here, too.
    const auto maySayNo = [this] { return NoButton->interactable && IsNoDialogShown(); };
    OnBackKey(NoButton->Host(), maySayNo).First().Subscribe(this, sayNo);

    // Under the constraint this stores false, so a touch cannot complete a page.
    OnGoOn(SkipTouchCoolDownTime).Subscribe(this, [this] { _isHurried = !ConstraintNextCommentButton; });
    // CompleteArrow tells that the message has ended. It is hidden before the event is sent, so
    // that a further touch does not send it again.
    OnGoOn(kEndCoolDownTime).Where([this] { return CompleteArrow->IsActive(); }).Subscribe(this, [this] {
        CompleteArrow->SetActive(false);
        OnTouchScreenEvent.Next(Host());
    });
}

Stream<Unit> CommentaryController::OnGoOn(float coolDownTime) const
{
    // Decided when the stream is made: the subscriptions of OnStart keep the kind they began with,
    // while Speak asks anew for each page.
    if (ConstraintNextCommentButton) return ExCustomTrigger::OnClick(NextCommentButton, "se_16", false).AsUnit();
    return ExCustomTrigger::OnScreenTouch(NextCommentButton, coolDownTime).AsUnit();
}

void CommentaryController::Answer(ButtonType buttonType, const Subject<Handle<Object>>& event)
{
    // Set before the event, so that subscribers who ask IsClickTypeYes() and the like get the new
    // answer.
    _buttonType = buttonType;
    event.Next(Host());
}

void CommentaryController::SetBackKeyEventOnOkButton()
{
    OnBackKey(OkButton->Host(), IsNoDialogShown).Subscribe(this, [this] { OnBackKeyEvent.Next(Host()); });
}

void CommentaryController::MovePosition(Vector2 way) const
{
    Commentary->SetAnchoredPosition(Commentary->AnchoredPosition() + way);
}

Stream<Handle<Object>> CommentaryController::OnClickTutotrialButton() const
{
    return ExCustomTrigger::OnClick(TutorialButton);
}

// ---- Talking

void CommentaryController::SetMessage(const std::string& str1, const std::string& str2)
{
    // The old routine must end before the queue is refilled, or two of them would take pages from
    // it.
    _speaking.Stop();
    DisableButtons();
    CompleteArrow->SetActive(false);
    // Undoes what EndMessage does for WindowOnlyWithoutArrow.
    NextCommentButton->takesEnter = true;
    _messageQueue.clear();
    AddMessage(str1, str2);
    _speaking = Start(Speak());
}

// Empty pages are dropped. A running Speak picks up the others, as it looks at the queue again
// after each page.
void CommentaryController::AddMessage(const std::string& str1, const std::string& str2)
{
    for (const auto& page : {str1, str2})
        if (!page.empty()) _messageQueue.push_back(page);
}

Routine CommentaryController::Speak()
{
    while (!_messageQueue.empty()) {
        // A copy, since pop_front destroys the original.
        const std::string page = _messageQueue.front();
        _messageQueue.pop_front();
        co_await TypePage(page);
        if (_messageQueue.empty()) break;
        Arrow->SetActive(true);
        co_await OnGoOn(SkipTouchCoolDownTime);
    }
    // Puts a frame between a touch that completed the last page and the arrow that lets a touch
    // finish the message.
    co_await NextFrame();
    EndMessage();
}

Routine CommentaryController::TypePage(std::string page)
{
    CommentValue->text.clear();
    Arrow->SetActive(false);
    Nod(FaceSpineValue->Host());
    _isHurried = false;
    double timeLeft = 0;  // seconds, in this frame
    for (const auto& [text, delay] : TypedLine(page)) {
        // A pause that has begun runs to its end; a touch during it takes effect afterwards.
        if (!_isHurried && delay > 0) co_await Seconds(delay);
        // Spends 4 ms on each piece of text and waits for a frame when the time is used up. With
        // frames of 16 ms, the first piece waits and leaves 12 ms, the next three bring that to 0,
        // and the fifth waits again: four pieces a frame.
        for (timeLeft -= kSecondsPerLetter; !_isHurried && timeLeft < 0; timeLeft += Time::Delta()) co_await NextFrame();
        // After a pause the text goes on at a touch; _isHurried then stays true, so the rest of
        // the page appears at once. Under the constraint it stays false, and this wait would not
        // end.
        if (delay > 0 && !ConstraintNextCommentButton) co_await Until([this] { return _isHurried; });
        CommentValue->text += text;
    }
}

void CommentaryController::EndMessage()
{
    using Type = CommentaryWindowTypeEnum;
    switch (_windowType) {
    case Type::WindowOnly:
    case Type::WindowOnlyWithoutSemitransPanel: return CompleteArrow->SetActive(true);
    case Type::WindowOnlyWithoutArrow:
        NextCommentButton->takesEnter = false;  // the window stays open, and the screen below gets the key
        return;
    case Type::WindowOnlyWithTransPanelWithoutArrow:
        TransparentBlockPanel->SetActive(false);
        // Reports the end without waiting for a touch.
        return OnTouchScreenEvent.Next(Host());
    case Type::OkButton:
    case Type::OkButtonWithoutSemitransPanel: return EnableOkButton();
    case Type::YesNoButton:
        // Comes first because it shows the yes button and hides the tutorial's; the lines below
        // swap the two in the tutorial.
        EnableYesNoButton();
        NoButton->interactable = !_isTutorial;
        NoButton->Host()->GetOrAdd<ObservableSingleTapTrigger>()->SetEnabled(!_isTutorial);
        NoBlock->SetActive(_isTutorial);
        YesButton->Host()->SetActive(!_isTutorial);
        TutorialButton->Host()->SetActive(_isTutorial);
    }
}

// ---- Looks

void CommentaryController::SetWindowType(CommentaryWindowTypeEnum type, bool isTutorial)
{
    _windowType = type;
    _isTutorial = isTutorial;

    using Type = CommentaryWindowTypeEnum;
    // Relies on the order of the enumeration: types with buttons must stay at OkButton or after
    // it.
    Answers->SetActive(type >= Type::OkButton);
    switch (type) {
    case Type::WindowOnlyWithTransPanelWithoutArrow: return TransparentBlockPanel->SetActive(true);
    case Type::WindowOnlyWithoutSemitransPanel:
    case Type::WindowOnlyWithoutArrow:
    case Type::OkButtonWithoutSemitransPanel: return SemitransparentBlockPanel->SetActive(false);
    case Type::WindowOnly:
    case Type::OkButton:
    case Type::YesNoButton: return SemitransparentBlockPanel->SetActive(true);
    }
}

void CommentaryController::SetCommentator(const std::string& name, int commentatorId, int faceId)
{
    // The id starts at 0, so a first speaker with id 0 would be taken as already shown. Month and
    // gate colour are also read just when the speaker changes.
    if (commentatorId == _commentatorId) return;
    _commentatorId = commentatorId;
    TypeValue->text = name;
    FaceSpineValue->sprite = Portrait(commentatorId, faceId);
}

void CommentaryController::ShowOnly(std::initializer_list<Handle<Button>> buttons)
{
    // Goes through all four, so that an empty list hides every button.
    for (const auto& button : {YesButton, NoButton, OkButton, TutorialButton})
        button->Host()->SetActive(std::ranges::find(buttons, button) != buttons.end());
}

void CommentaryController::EnableOkButton() { ShowOnly({OkButton}); }
void CommentaryController::EnableYesNoButton() { ShowOnly({YesButton, NoButton}); }
void CommentaryController::DisableButtons() { ShowOnly({}); }
