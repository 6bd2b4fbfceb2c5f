/*
 * Runs a call to a server from the waiting display to the reply or the error dialog.
 * WithErrorHandling builds one stream: it saves first if the call changes tables, sends the
 * request, parses the answer and applies it. An error from any of these steps ends in NoticeOf,
 * which picks a text and a follow-up by the error's type, and Tell shows them. The error is then
 * passed on, so a caller still sees that the call failed.
 */
#include "net/BaseHttpClient.h"

#include "data/UserModel.h"
#include "engine/Files.h"
#include "engine/Log.h"
#include "framework/AppDefine.h"
#include "framework/DrevaltLocalNotification.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "net/GameException.h"
#include "net/NetworkManager.h"
#include "store/PlayerPrefRepository.h"
#include "ui/ActionPointManager.h"
#include "ui/CommonView.h"
#include "ui/LoadingManager.h"
#include "ui/WorldLoader.h"

namespace {
using namespace GameConstants::DialogMessage;

void ReLoadTitle() { WorldLoader::Get().ExecuteReLoadTitle(); }
void DeleteAllData() { WorldLoader::Get().ExecuteLoadTitleAndDeleteAllData(); }
// Without a network the player may stay on the current screen, except on the title itself and in
// the tutorial, where the title is loaded again. The owner can be null, so it is tested before its
// state is read.
void ReLoadTitleOrStay()
{
    const bool isTitle = WorldLoader::Get().CurrentSceneEnum() == CurrentSceneEnum::Title;
    const auto owner = UserModel::Player();
    if (isTitle || (owner && owner->IsGameStateTutorial())) ReLoadTitle();
}

// A message to the player, and what happens when the player closes it.
struct Notice {
    std::string text;
    // Null means that closing the dialog is all that happens.
    void (*next)() = nullptr;
};

// If the game uses its own local server, the network is not the cause.
std::string SilenceText(const char* ofNetwork)
{
    return AppDefine::PlaysAtHome() ? LocalServerGone : ofNetwork;
}

// Errors of the local server that the player can solve, with messages that say how.
std::optional<Notice> TroubleHere(ResultCodeType code)
{
    // With a remote server none of these codes gets a text of its own, and NoticeOf falls back to
    // the message of the exception.
    if (!AppDefine::PlaysAtHome()) return std::nullopt;
    if (code == ResultCodeType::CommonErrorNotFoundClientCode) return Notice{FarmIsLost, DeleteAllData};
    if (code == ResultCodeType::CommonErrorInvalidClientCode) return Notice{FarmIsReplaced, DeleteAllData};
    if (code == ResultCodeType::DatabaseErrorInitialize)
        return Notice{Format(FarmIsDamaged, {Files::PersistentDataPath()}), DeleteAllData};
    // The one trouble here without a follow-up: the player keeps the farm and can go on.
    if (code == ResultCodeType::DatabaseErrorCommon) return Notice{CannotSave};
    return std::nullopt;
}

// Throws the error again so that the catch clauses can choose by type; the first one that fits
// wins. Several of these types derive from std::runtime_error, so a clause for that base must not
// be put above them.
Notice NoticeOf(std::exception_ptr error, bool needsTitle)
{
    try {
        std::rethrow_exception(error);
    } catch (const TimeoutError&) {
        // Silence does not show whether the server did the work. Only a call that depends on the
        // answer goes back to the title.
        return {SilenceText(NetworkTimeout), needsTitle ? ReLoadTitle : nullptr};
    } catch (const GameException& refusal) {
        // Asked first, because the local server's troubles need their own text and follow-up in
        // place of the plain message.
        if (const auto trouble = TroubleHere(refusal.resultCode)) return *trouble;
        // The account has already been continued elsewhere, so the data here are deleted. After
        // other refusals the player just reads the message and stays.
        const bool hasMoved = refusal.resultCode == ResultCodeType::ContinuationErrorAlreadyDone;
        return {refusal.what(), hasMoved ? DeleteAllData : nullptr};
    } catch (const NotReachableException&) {
        return {NetworkUnconnect, ReLoadTitleOrStay};
    } catch (const ServiceUnavailableException& notice) {
        return {notice.what(), ReLoadTitle};
    } catch (const ClientErrorAccessTokenExpiredException& notice) {
        return {notice.what(), ReLoadTitle};
    } catch (const HttpError&) {
        return {SilenceText(NetworkConnectError), ReLoadTitle};
    } catch (const BadGateWayException&) {
        return {NetworkConnectError, ReLoadTitle};
    } catch (const std::system_error& error) {
        // Failed file access ends here too, since std::filesystem::filesystem_error derives from
        // std::system_error.
        Log::Error(error.what());
        return {CannotSave, ReLoadTitle};
    } catch (...) {
        Log::Exception(std::current_exception());
        return {"エラーが発生しました。\n通信環境の良い環境でお試しください。", ReLoadTitle};
    }
}

void Tell(const Notice& notice)
{
    const auto dialog = CommonView::CreateSystemWindow(notice.text, true);
    dialog->CloseWindowByOk();
    if (notice.next) dialog->OnClickOkEvent.Subscribe(dialog, notice.next);
}

void OnConnectStart()
{
    if (!LoadingManager::Instance()->IsShow()) LoadingManager::Instance()->Show(LoadingManager::ShowType::Normal);
}

void OnConnectFinish()
{
    PlayerPrefRepository::SaveAsync().Subscribe(NetworkManager::Instance(), [] {});
    LoadingManager::Instance()->Hide(LoadingManager::HideType::Force);
    const auto owner = UserModel::Player();
    // Before there is an owner there are no action points to show or to schedule for. The save and
    // the hiding above must happen even then.
    if (!owner) return;
    // The manager gets the current points before it is asked how long they take to recover.
    ActionPointManager::UpdateActionPoint(owner->ActivePoints());
    DrevaltLocalNotification::Instance()->ScheduleNotification(ActionPointManager::Instance()->GetSecondsToMaxRecovery(),
                                                               GameConstants::String::ApMaxNotificationMessage,
                                                               DrevaltLocalNotification::DEFAULT_ID);
}

JsonClass Read(const HttpReply& answer, const BaseHttpClient::Call& call)
{
    try {
        return Parse(answer, call.form);
    } catch (const GameException&) {
        // Runs only on a refusal. After a timeout or a lost connection the server may have changed
        // something, so `refuse` would be wrong there. The bare `throw` keeps the exception's type
        // for NoticeOf.
        if (call.refuse) call.refuse();
        throw;
    }
}

// Also runs when a subscriber is destroyed, where nothing may throw.
void Finish()
{
    if (!App::IsRunning() || App::Current().HasQuit()) return;
    try {
        OnConnectFinish();
    } catch (...) {
        Log::Exception(std::current_exception());
    }
}
}

Stream<JsonClass> BaseHttpClient::WithErrorHandling(const Call& call)
{
    OnConnectStart();
    auto request = NetworkManager::Send(call.request);
    // The save is chained in front of the request, so the sending waits for it.
    if (call.changesTables)
        request = PlayerPrefRepository::SaveAsync().SelectMany([request] { return request; });
    // The time limit wraps the whole chain, so for a call that changes tables it includes the
    // save.
    return request.Timeout(NetworkManager::TimeOut)
        .Finally(Finish)
        .Select([call](const HttpReply& answer) {
            const JsonClass reply = Read(answer, call);
            // Comes before the return, so that subscribers find the tables already updated. If
            // `apply` throws, the error goes through the same dialog as a failed request.
            if (call.apply) call.apply(reply);
            return reply;
        })
        // The server may have done it all the same. The title finds out, so that nobody pays twice.
        .Catch([needsTitle = call.needsTitle || call.changesTables, isAside = call.isAside](std::exception_ptr error) {
            const Notice notice = NoticeOf(error, needsTitle);
            // Copies only the text, which drops the jump to the title or the deletion of data.
            Tell(isAside ? Notice{notice.text} : notice);
            return Stream<JsonClass>::Failure(error);
        })
        .ShareLast();
}
