/*
 * Runs the lines of the friend lists: friends to release, requests to answer and requests to take
 * back. Show must fill a line first, because the dialogs and the requests to the server read the
 * owner it keeps. Each answer button has a routine that Repeat starts anew: wait for the click,
 * ask, send, tell the result, then Leave. A "no" or a failed reply just ends that round and leaves
 * the line as it was.
 */
#include "social/FriendNodePresenter.h"

#include "engine/device/Reports.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"
#include "ui/LevelManager2.h"

using namespace GameConstants::DialogMessage;

namespace {
const ComponentType<FriendNodePresenter> kType;
const ComponentType<FriendListNodePresenter> kFriendType;
const ComponentType<FriendAcceptListNodePresenter> kAcceptType;
const ComponentType<FriendRequestListNodePresenter> kRequestType;
}

void FriendNodePresenter::Show(const Row<GameUserFriendEntity>& owner)
{
    _owner = owner;
    SlugIcon.Initialize(owner);
    NameValue->text = StringUtil::AsTyped(owner->OwnerName());
    PlayTime->text = owner->ElapsedGameTimeYearText();
    LastLoginTime->text = owner->LastLoginTimeText();
    // The card is made from _owner as it is at the click, so a later Show also changes what the
    // button opens.
    ExCustomTrigger::OnClick(OwnerButton).Subscribe(this, [this] { FriendView::CreateFriendInfo(_owner); });
}

std::string FriendNodePresenter::Question(const char* aboutOwner) const
{
    return Format(aboutOwner, {StringUtil::AsTyped(_owner->OwnerName())});
}

void FriendNodePresenter::Leave(bool isLast) const
{
    // The early return leaves the footer and the screen stack untouched while other lines remain.
    if (!isLast) return Host()->DetachAndDestroy();
    LevelManager2::SetActiveFooterUI(true);
    LevelManager2::Instance()->ClearLastStackObject(1);
}

void FriendListNodePresenter::OnStart()
{
    Repeat(this, [this] { return OnClickReleaseButton(); });
}

Routine FriendListNodePresenter::OnClickReleaseButton() const
{
    co_await ExCustomTrigger::OnClick(ReleaseButton);
    const bool yes = co_await AskYesNoDialog(Question(CancellFriend), HorizontalAlign::Left);
    if (!yes) co_return;
    const auto reply = co_await HttpClient::CancelFriendApi(_owner->FriendUserId());
    if (!reply) co_return;

    FriendView::CountFriends();
    co_await TellInDialog(CancellFriendConfirm);
    // The model is asked after the reply, since before it the list would still hold this friend
    // and could not be empty.
    Leave(GameUserFriendModel::Get()->FindAllFriends().empty());
}

void FriendAcceptListNodePresenter::OnStart()
{
    Repeat(this, [this] { return OnClickAcceptButton(); });
    Repeat(this, [this] { return OnClickDeniedButtonButton(); });
}

Routine FriendAcceptListNodePresenter::OnClickAcceptButton() const
{
    co_await ExCustomTrigger::OnClick(AcceptButton);
    // The check comes first, so that the player is not asked to confirm what cannot be done.
    if (!DrevaltValidation::FriendAcceptCapacityMax()) co_return;
    const bool yes = co_await AskYesNoDialog(Question(AcceptFriend), HorizontalAlign::Left);
    if (!yes) co_return;
    // The asker is named by UserId here and in the refusal, while releasing a friend and
    // cancelling a request send FriendUserId.
    const auto reply = co_await HttpClient::AcceptFriendApi(_owner->UserId());
    if (!reply) co_return;

    OfferWall::Get().Report(GameConstants::OfferWall::Friend, "フレンド承認", 1);
    FriendView::CountFriends();
    co_await TellInDialog(AcceptFriendConfirm);
    Leave(GameUserFriendModel::Get()->FindAllInvitedFriends().empty());
}

Routine FriendAcceptListNodePresenter::OnClickDeniedButtonButton() const
{
    co_await ExCustomTrigger::OnClick(DeniedButton);
    const bool yes = co_await AskYesNoDialog(Question(RejectFriend), HorizontalAlign::Left);
    if (!yes) co_return;
    const auto reply = co_await HttpClient::DeclineFriendApi(_owner->UserId());
    if (!reply) co_return;

    // Refusing adds no friend, so CountFriends is not called here as it is after accepting.
    co_await TellInDialog(RejectFriendConfirm);
    Leave(GameUserFriendModel::Get()->FindAllInvitedFriends().empty());
}

void FriendRequestListNodePresenter::OnStart()
{
    Repeat(this, [this] { return OnClickCancelButtonButton(); });
}

Routine FriendRequestListNodePresenter::OnClickCancelButtonButton() const
{
    co_await ExCustomTrigger::OnClick(CancelButton);
    const bool yes = co_await AskYesNoDialog(Question(CancelFriendRequest), HorizontalAlign::Left);
    if (!yes) co_return;
    const auto reply = co_await HttpClient::CancelRequestApi(_owner->FriendUserId());
    if (!reply) co_return;

    co_await TellInDialog(CancelFriendRequestConfirm);
    Host()->SetActive(false);
    const bool isLast = GameUserFriendModel::Get()->FindAllRequestFriends().empty();
    if (isLast) co_await TellInDialog(NoFriendRequests);
    // Leave comes last because it removes this line or its screen, and the messages are to be read
    // before that.
    Leave(isLast);
}
