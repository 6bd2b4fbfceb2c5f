/*
 * Fills three lists from GameUserFriendModel: friends, owners who have asked, and owners who were
 * asked. Each OnStart fetches its rows first; if there are none, it starts TurnBack, which
 * explains this in a dialog and closes the view. The list of those who have asked can also be
 * declined as a whole, which ends in TurnBack too.
 */
#include "social/FriendListPresenter.h"

#include "data/UserModel.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "social/FriendNodePresenter.h"
#include "ui/Ask.h"
#include "ui/FillList.h"
#include "ui/LevelManager2.h"

using namespace GameConstants::DialogMessage;

namespace {
const ComponentType<FriendListPresenter> kType;
const ComponentType<FriendAcceptPresenter> kAcceptType;
const ComponentType<FriendRequestPresenter> kRequestType;

// Tells why the list is empty, and closes it.
Routine TurnBack(std::string why)
{
    // The view closes after the dialog is done. The text is taken by value because the coroutine
    // outlives the call that started it.
    co_await TellInDialog(std::move(why));
    LevelManager2::SetActiveFooterUI(true);
    LevelManager2::Instance()->ClearLastStackObject(1);
}
}

void FriendListPresenter::OnStart()
{
    // Watches the number of friends, so that the counter follows changes to the model while the
    // list is open.
    Watch(this, [] { return GameUserFriendModel::Get()->FindAllFriends().size(); }).Subscribe(this, [this](auto count) {
        FriendsValue->text = Format("{0}/{1}", {static_cast<int>(count), UserModel::Player()->CurrentMaxFriends()});
    });
    FriendView::CountFriends();
    const auto friends = GameUserFriendModel::Get()->FindAllFriends();
    if (friends.empty()) {
        Start(TurnBack("フレンドがいません。"));
        return;
    }
    FillList<FriendListNodePresenter>(FriendScrollView, friends);
}

void FriendAcceptPresenter::OnStart()
{
    const auto owners = GameUserFriendModel::Get()->FindAllInvitedFriends();
    if (owners.empty()) {
        Start(TurnBack("承認が必要なフレンドがいません。"));
        return;
    }
    FillList<FriendAcceptListNodePresenter>(FriendScrollView, owners);
    Repeat(this, [this] { return DeclineAll(); });
}

Routine FriendAcceptPresenter::DeclineAll() const
{
    co_await ExCustomTrigger::OnClick(AllDeniedButton);
    const bool yes = co_await AskYesNoDialog("現在のフレンド申請を一括拒否しますか？");
    if (!yes) co_return;
    const auto reply = co_await HttpClient::DeclineAllFriendApi();
    // Without a reply the local requests stay. They are deleted after the server has accepted, so
    // the model does not run ahead of it.
    if (!reply) co_return;

    GameUserFriendModel::Get()->DeleteAllByInvitedFriends();
    co_await TurnBack("現在、フレンド申請はありません");
}

void FriendRequestPresenter::OnStart()
{
    auto owners = GameUserFriendModel::Get()->FindAllRequestFriends();
    if (owners.empty()) {
        Start(TurnBack(NoFriendRequests));
        return;
    }
    // Highest id first: 3, 9, 5 becomes 9, 5, 3.
    std::ranges::sort(owners, std::ranges::greater(), [](const auto& owner) { return owner->Id(); });
    FillList<FriendRequestListNodePresenter>(FriendScrollView, owners);
}
