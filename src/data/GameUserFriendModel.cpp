/*
 * Holds the other players that the user has dealings with, and formats their records for display.
 * Friends and open requests share one table and differ only in their status, so the lists, the
 * removal events and some deletions filter by it. Search results live in a separate model, and
 * therefore do not show up among the friends.
 */
#include "data/GameUserFriendModel.h"

#include "data/InvitationId.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "store/master/BaseCalculation.h"

using Friends = GameUserFriendModel::Friends;

namespace {
std::string WinText(int wins) { return std::to_string(wins) + GameConstants::Unit::Win; }

auto HasFriendId(const std::string& friendUserId)
{
    // Captures the id by reference, so the predicate must be used while the caller's string still
    // exists, as both FindByFriendId methods do.
    return [&](const GameUserFriendEntity& owner) { return owner.FriendUserId() == friendUserId; };
}
}

// The leading colons are needed: without them the name would refer to this method, not to the free
// function.
std::string GameUserFriendEntity::InvitationIdText() const { return ::InvitationIdText(ivi); }

std::string GameUserFriendEntity::ElapsedGameTimeYearText() const
{
    // Counts from one: 0 months is already year 1, and year 2 starts when a full year has passed.
    return Format(GameConstants::String::CountYear, {egt / GameConstants::Value::MonthsInYear + 1});
}

std::string GameUserFriendEntity::LastLoginTimeText() const { return BaseCalculation::ShowSubTime(llt); }
std::string GameUserFriendEntity::LastActiveTimeText() const { return BaseCalculation::ShowSubTime(lat); }
std::string GameUserFriendEntity::TotalWinCountText() const { return WinText(tw); }
std::string GameUserFriendEntity::TotalTopGradeWinsText() const { return WinText(ttgw); }
std::string GameUserFriendEntity::TotalEarningsText() const { return BaseCalculation::MoneyText(te, true, true); }
std::string GameUserFriendEntity::TotalBreededRacersText() const { return BaseCalculation::SlugText(tbo); }
std::string GameUserFriendEntity::TotalGrownRacersText() const { return BaseCalculation::SlugText(tgr); }
std::string GameUserFriendEntity::TotalHallOfFamesText() const { return BaseCalculation::SlugText(thof); }

void GameUserFriendModel::UpdateAndAdd(const Value& rows)
{
    // A single row goes to the base class, so the other friends are kept.
    if (!rows.List()) return BaseModel::UpdateAndAdd(rows);
    DeleteAll();
    InitializeField(rows);
}

Friends GameUserFriendModel::FindAllOf(FriendStatusEnum status) const
{
    return FindAllWhere([=](const auto& owner) { return owner.FriendStatusType() == status; });
}

Row<GameUserFriendEntity> GameUserFriendModel::FindByUserId(const std::string& userId) const
{
    return FindWhere([&](const auto& owner) { return owner.UserId() == userId; });
}

Row<GameUserFriendEntity> GameUserFriendModel::FindByFriendId(const std::string& friendUserId) const
{
    return FindWhere(HasFriendId(friendUserId));
}

Row<GameUserFriendEntity> GameUserFriendModel::FindInvitedFriend(const std::string& userId) const
{
    // Checks the status too, because FindByUserId would also return a friend or a request that the
    // player has sent.
    return FindWhere([&](const auto& owner) {
        return owner.FriendStatusType() == FriendStatusEnum::INVITED && owner.UserId() == userId;
    });
}

void GameUserFriendModel::DeleteByFriendId(const std::string& friendUserId) { Delete(FindByFriendId(friendUserId)); }
// Takes a user id, not a friend id as DeleteByFriendId does, and leaves the row alone unless it is
// a received request.
void GameUserFriendModel::DeleteInvitedByFriendId(const std::string& userId) { Delete(FindInvitedFriend(userId)); }

void GameUserFriendModel::DeleteAllByInvitedFriends()
{
    // The loop runs over a separate list of rows, so deleting from the table does not disturb it.
    for (const auto& owner : FindAllInvitedFriends()) Delete(owner);
}

Stream<GameUserFriendModel::Change> GameUserFriendModel::RemoveEventOf(FriendStatusEnum status) const
{
    // Captures the status by value, since the stream is used after this method has returned. The
    // removed row still carries the status that it is filtered by.
    return ObserveRemove().Where([=](const Change& change) { return change.item->FriendStatusType() == status; });
}

std::string GameUserFriendModel::GetCohortValue() const
{
    const int count = static_cast<int>(FindAllFriends().size());
    if (count == 0) return "0 人";
    if (count <= 5) return "1-5 人";
    if (count <= 10) return "6-10 人";
    // Rounds up to the next ten: 11 and 20 both give "11-20 人", and 21 gives "21-30 人". The cap
    // puts everyone with more than 100 friends into "91-100 人".
    const int last = std::min((count + 9) / 10 * 10, 100);
    return Format("{0}-{1} 人", {last - 9, last});
}

void SearchFriendModel::InitializeField(const Value& found)
{
    // Removes the previous result first, so that a search without a match does not leave the last
    // player found.
    DeleteAll();
    BaseModel::InitializeField(found);
}

Row<GameUserFriendEntity> SearchFriendModel::FindByFriendId(const std::string& friendUserId) const
{
    return FindWhere(HasFriendId(friendUserId));
}
