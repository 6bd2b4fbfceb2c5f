/*
 * Looks up another owner by invitation id, then shows him and lets the player ask him to be a
 * friend. Search sends the id and opens the result screen on a successful reply; that screen reads
 * the first row of SearchFriendModel, so the request has to come before it. Finding nobody leads
 * back by one screen, a sent request by two.
 */
#include "social/FriendSearchPresenter.h"

#include "data/GameUserMissionModel.h"
#include "data/UserModel.h"
#include "engine/device/Reports.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<FriendSearchPresenter> kType;
const ComponentType<FriendSearchResultPresenter> kResultType;
}

void FriendSearchPresenter::OnStart()
{
    MyAcceptId->text = UserModel::Player()->InvitationIdText();
    ExCustomTrigger::OnClick(FriendsPageButton).Subscribe(this, [] { FriendView::CreateFriendDescription(); });
    Repeat(this, [this] { return Search(); });
}

Routine FriendSearchPresenter::Search() const
{
    co_await ExCustomTrigger::OnClick(SearchButton);
    const std::string invitationId = IdInputFileld->text;
    if (!DrevaltValidation::SearchFriend(invitationId, UserModel::Player()->InvitationId())) co_return;
    const auto reply = co_await HttpClient::SearchFriendApi(invitationId);
    // A reply can still mean that nobody was found; the result screen deals with that case.
    if (reply) FriendView::CreateFriendSearchResult();
}

void FriendSearchResultPresenter::OnStart()
{
    const auto owner = SearchFriendModel::Get()->First();
    FriendNode->Host()->SetActive(static_cast<bool>(owner));
    if (!owner) {
        Start(NobodyIsThere());
        return;
    }

    FriendNode->Show(owner);
    const auto status = owner->FriendStatusType();
    // For the statuses FRIENDS and INVITE the owner is still shown, but without the button to ask
    // him.
    FriendApplyButton->Host()->SetActive(status != FriendStatusEnum::FRIENDS && status != FriendStatusEnum::INVITE);
    Repeat(this, [=, this] { return Invite(owner); });
}

Routine FriendSearchResultPresenter::NobodyIsThere() const
{
    co_await TellInDialog("指定された招待IDのオーナーは\n見つかりませんでした。\n\n入力内容をお確かめの上、\n再度お試しください。");
    LevelManager2::Instance()->ClearLastStackObject(1);
}

// The row is passed by value, because the routine goes on waiting for clicks and replies after the
// call has returned and needs its own copy.
Routine FriendSearchResultPresenter::Invite(Row<GameUserFriendEntity> owner) const
{
    co_await ExCustomTrigger::OnClick(FriendApplyButton);
    const std::string name = StringUtil::AsTyped(owner->OwnerName());
    const std::string question = Format("「{0}」オーナー\n\n\tにフレンド申請をしますか？", {name});
    const bool yes = co_await AskYesNoDialog(question, HorizontalAlign::Left);
    if (!yes) co_return;
    const auto reply = co_await HttpClient::InviteFriendApi(owner->FriendUserId());
    if (!reply) co_return;

    OfferWall::Get().Report(GameConstants::OfferWall::Friend, "フレンド申請", 1);
    GameUserMissionModel::Get()->ClearMission(MissionEnum::RequestFriend);
    co_await TellInDialog("フレンド申請しました。");
    LevelManager2::SetActiveFooterUI(true);
    LevelManager2::Instance()->ClearLastStackObject(2);  // back to FriendTopPresenter
}
