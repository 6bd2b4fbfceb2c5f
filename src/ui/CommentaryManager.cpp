/*
 * Keeps one commentary window and fills it with messages that are looked up by id. Showing a
 * message follows a fixed order: the window is created or reused, its type is set, the replacement
 * texts are stored, and only then are the pages built from them. Closing the window stores the
 * pressed button, so the answer comes from the live window while there is one and from the stored
 * value afterwards. The message and speaker tables are read once, on creation.
 */
#include "ui/CommentaryManager.h"

#include "engine/Log.h"
#include "engine/ui/Canvas.h"
#include "framework/ExGameObject.h"
#include "store/PlayerPrefRepository.h"
#include "ui/CommonView.h"
#include "ui/FilledPages.h"

namespace {
const ComponentType<CommentaryManager> kType;

constexpr std::size_t MAX_REPLACE_STRING = 10;
}

void CommentaryManager::OnCreate()
{
    if (RemoveSecond()) return;
    // Gives the list its ten empty entries. SetReplaceString writes by index and relies on them
    // being there.
    ResetReplaceString();
    _commentaryMessageData = MessageDataReading::ReadCommentaryMessageData();
    _commentatorNameData = MessageDataReading::ReadCommentatorNameData();
}

// ---- The window

void CommentaryManager::ShowWindow(CommentaryWindowTypeEnum type, const std::string& id, const Texts& replace)
{
    ShowWindow(type, id, replace, false);
}

void CommentaryManager::ShowTutorialYesNoWindow(CommentaryWindowTypeEnum type, const std::string& id,
                                                const Texts& replace)
{
    ShowWindow(type, id, replace, true);
}

void CommentaryManager::ShowWindow(CommentaryWindowTypeEnum type, const std::string& id, const Texts& replace,
                                   bool isTutorial)
{
    ShowWindow(true);
    _commentaryController->SetWindowType(type, isTutorial);
    SetReplaceString(replace);
    SetMessage(id);
}

void CommentaryManager::ShowWindow(bool isShow)
{
    if (isShow) {
        if (!_commentaryController)
            _commentaryController = CommonView::CreateCommentaryWindow()->Get<CommentaryController>();
        // Copied on each show, also when the window is reused, so a changed flag reaches an open
        // window only with the next ShowWindow.
        _commentaryController->ConstraintNextCommentButton = _constraintNextCommentButton;
    } else if (_commentaryController) {
        // Must be read before the window is destroyed. If nothing is open, this branch is skipped
        // and the earlier answer stays.
        _lastAnswer = _commentaryController->buttonType();
        _commentaryController->Host()->Destroy();
        _commentaryController = nullptr;
    }
}

void CommentaryManager::VisibleWindow(bool isShow)
{
    // A hidden window still counts as open for IsShowWindow.
    if (_commentaryController) _commentaryController->Host()->SetActive(isShow);
}

void CommentaryManager::SetWindowType(CommentaryWindowTypeEnum type)
{
    if (_commentaryController) _commentaryController->SetWindowType(type, false);
}

void CommentaryManager::SetSortingOrder(int order)
{
    if (_commentaryController) _commentaryController->Host()->Get<Canvas>()->order = order;
}

void CommentaryManager::MovePosition(Vector2 position)
{
    if (_commentaryController) _commentaryController->MovePosition(position);
}

std::optional<CommentaryController::ButtonType> CommentaryManager::Answer() const
{
    return _commentaryController ? _commentaryController->buttonType() : _lastAnswer;
}

// ---- The words

void CommentaryManager::ResetReplaceString() { _commentaryReplaceString.assign(MAX_REPLACE_STRING, ""); }

void CommentaryManager::SetReplaceString(const Texts& replace)
{
    // Overwrites only as many entries as are given: {"A", "B"} followed by {"C"} leaves "C", "B".
    // An empty list keeps all the earlier texts, and texts after the tenth are dropped.
    for (std::size_t i = 0; i < replace.size() && i < MAX_REPLACE_STRING; ++i) _commentaryReplaceString[i] = replace[i];
}

// Messages that are shown often have variants: "12", "12b", "12c", … Each call returns the next one, even after a
// restart.
std::string CommentaryManager::NextWords(const std::string& id) const
{
    std::vector<std::string> words{id};
    // The letters must follow without a gap: with "12", "12b" and "12d", the search stops at the
    // missing "12c" and "12d" is not used.
    for (char letter = 'b'; _commentaryMessageData.contains(id + letter); ++letter) words.push_back(id + letter);
    if (words.size() == 1) return id;
    const std::string name = "Words" + id;
    // The remainder wraps the saved counter: with three variants, a saved 3 gives index 0, and 1
    // is saved for the next call.
    const auto next = static_cast<std::size_t>(PlayerPrefRepository::GetInt(name).value_or(0)) % words.size();
    PlayerPrefRepository::SetValue(name, static_cast<int>(next) + 1, "Words");  // written with the next save
    return words[next];
}

void CommentaryManager::SetMessage(const std::string& id)
{
    // Needs an open window, because the controller is used without a check.
    const auto message = GetCommentaryMessage(NextWords(id));
    const FilledPages pages(message.message0, message.message1, _commentaryReplaceString);
    _commentaryController->SetMessage(pages.first, pages.second);
    const int speaker = message.commentatorId;
    _commentaryController->SetCommentator(GetCommentatorName(speaker), speaker, message.faceId);
}

void CommentaryManager::AddMessage(const Texts& ids)
{
    // Adds pages only; the speaker and face stay those of the last SetMessage.
    for (const auto& id : ids) {
        const auto message = GetCommentaryMessage(NextWords(id));
        const FilledPages pages(message.message0, message.message1, _commentaryReplaceString);
        _commentaryController->AddMessage(pages.first, pages.second);
    }
}

CommentaryMessageElement CommentaryManager::GetCommentaryMessage(const std::string& id) const
{
    const auto found = _commentaryMessageData.find(id);
    if (found != _commentaryMessageData.end()) return found->second;
    Log::Error("nothing is written for message " + id);
    // An unknown id still gives something to display, so callers need no branch for failure.
    return {0, 0, 0, MessageDataReading::kMissing, id};
}

std::string CommentaryManager::GetCommentatorName(int id) const
{
    const auto found = _commentatorNameData.find(id);
    return found != _commentatorNameData.end() ? found->second : MessageDataReading::kMissing;
}
