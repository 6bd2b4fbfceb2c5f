/*
 * Opens an owner's card, and reports how many friends the player has from what GameUserFriendModel
 * holds at that moment.
 */
#include "social/FriendView.h"

#include "data/GameUserMissionModel.h"
#include "engine/device/Reports.h"
#include "framework/GameConstants.h"
#include "social/FriendInfoPresenter.h"

void FriendView::CreateFriendInfo(const Row<GameUserFriendEntity>& owner)
{
    constexpr CanvasTemplate kCard{"Prefabs/UI/Canvas - FriendInfo", OnStackAlone};
    // The template may give no card, and then there is nothing to fill.
    if (const auto card = kCard()) card->Get<FriendInfoPresenter>()->Show(owner);
}

void FriendView::CountFriends()
{
    const auto friends = GameUserFriendModel::Get();
    const auto count = static_cast<int>(friends->FindAllFriends().size());
    OfferWall::Get().SetCohort(GameConstants::OfferWall::Friends, friends->GetCohortValue());
    OfferWall::Get().SetFriendCount(count);
    // One call clears one mission at most: 9 friends clear none, 10 to 99 clear MakeTenFriend, and
    // 100 clear MakeHundredFriend alone.
    if (count >= 100) GameUserMissionModel::Get()->ClearMission(MissionEnum::MakeHundredFriend);
    else if (count >= 10) GameUserMissionModel::Get()->ClearMission(MissionEnum::MakeTenFriend);
}
