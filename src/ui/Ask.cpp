/*
 * Wraps windows in coroutines that open one, suspend until the player's event arrives and then go
 * on. The advisor's window is shared and hidden again by hand, while each dialog is created for a
 * single question or message. Texts are taken by value, because a reference to a caller's
 * temporary could dangle once the routine is suspended.
 */
#include "ui/Ask.h"

#include "framework/ExGameObject.h"
#include "framework/GameConstants.h"
#include "ui/CommentaryManager.h"
#include "ui/CommonView.h"

RoutineOf<bool> AskYesNo(std::string messageId, std::vector<std::string> texts)
{
    const auto advisor = CommentaryManager::Instance();
    advisor->ShowWindow(CommentaryWindowTypeEnum::YesNoButton, messageId, texts);
    // FirstOf yields the position of the stream that fired first: 0 for yes, 1 for no.
    const int answer = co_await FirstOf({advisor->OnClickYesEvent().AsUnit(), advisor->OnClickNoEvent().AsUnit()});
    advisor->ShowWindow(false);
    co_return answer == 0;
}

RoutineOf<bool> AskBeginner(std::string messageId, std::vector<std::string> texts)
{
    const auto advisor = CommentaryManager::Instance();
    advisor->ShowTutorialYesNoWindow(CommentaryWindowTypeEnum::YesNoButton, messageId, texts);
    co_await advisor->OnClickTutorialEvent();
    advisor->ShowWindow(false);
    // There is no other answer, but the result lets this stand where AskYesNo is expected.
    co_return true;
}

Routine Tell(std::string messageId, std::vector<std::string> texts, CommentaryWindowTypeEnum window)
{
    const auto advisor = CommentaryManager::Instance();
    advisor->ShowWindow(window, messageId, texts);
    co_await advisor->OnTouchScreenEvent();
    advisor->ShowWindow(false);
}

Routine TellUntilOk(std::string messageId, std::vector<std::string> texts, CommentaryWindowTypeEnum window)
{
    const auto advisor = CommentaryManager::Instance();
    advisor->ShowWindow(window, messageId, texts);
    advisor->SetBackKeyEventOnOkButton();
    // A back key press merely raises a toast; the wait below listens to the ok button alone.
    advisor->OnBackKeyEvent().Subscribe(advisor, [] { CommonView::CreateToast(GameConstants::BackKeyNotWork); });
    co_await advisor->OnClickOkEvent();
    advisor->ShowWindow(false);
}

RoutineOf<bool> AskYesNoDialog(std::string question, HorizontalAlign align)
{
    const auto dialog = CommonView::CreateSystemWindow(question, false, align);
    const int answer = co_await FirstOf({dialog->OnClickYesEvent.AsUnit(), dialog->OnClickNoEvent.AsUnit()});
    // The dialog may be gone by the time the routine resumes, so the handle is tested before
    // Host() is called on it.
    ExGameObject::SafeDestroyRootGameObject(dialog ? dialog->Host() : nullptr);
    co_return answer == 0;
}

Routine AskBeginnerInDialog(std::string question, HorizontalAlign align)
{
    const auto dialog = CommonView::CreateSystemWindow(question, false, align);
    dialog->SetInteractiveNoButton(false);
    co_await dialog->OnClickYesEvent;
    ExGameObject::SafeDestroyRootGameObject(dialog ? dialog->Host() : nullptr);
}

Routine TellInDialog(std::string message, HorizontalAlign align)
{
    const auto dialog = CommonView::CreateSystemWindow(message, true, align);
    // Closing is arranged before the wait, so no destruction follows as it does after the
    // questions.
    dialog->CloseWindowByOk();
    co_await dialog->OnClickOkEvent;
}

// Does not wait for the player: it returns at once, while the dialog is still open.
bool Refuse(const std::string& why)
{
    CommonView::CreateSystemWindow(why, true)->CloseWindowByOk();
    return false;
}
