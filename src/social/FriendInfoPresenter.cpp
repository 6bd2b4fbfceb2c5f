/*
 * Fills the card of another owner from one GameUserFriendEntity. Show sets the icon and the single
 * values, then adds one row for each entry of kRecord, so that table decides which records appear
 * and in what order.
 */
#include "social/FriendInfoPresenter.h"

#include "framework/text/StringUtil.h"
#include "social/OwnerInfoEnum.h"

namespace {
const ComponentType<FriendInfoPresenter> kType;
const ComponentType<FriendCrownNameListNodePresenter> kLineType;

using Owner = GameUserFriendEntity;
// Pairs the label of a record with the method that gives its text. A new record needs one more
// line here and no change in Show.
constexpr struct { OwnerInfoEnum info; std::string (Owner::*text)() const; } kRecord[] = {
    {OwnerInfoEnum::TotalWins, &Owner::TotalWinCountText},
    {OwnerInfoEnum::TotalEarnings, &Owner::TotalEarningsText},
    {OwnerInfoEnum::TotalTopGradeWins, &Owner::TotalTopGradeWinsText},
    {OwnerInfoEnum::TotalBornRacers, &Owner::TotalBreededRacersText},
    {OwnerInfoEnum::TotalGrownRacers, &Owner::TotalGrownRacersText},
    {OwnerInfoEnum::TotalHallOfFames, &Owner::TotalHallOfFamesText},
};
}

void FriendInfoPresenter::Show(const Row<GameUserFriendEntity>& owner)
{
    SlugIcon.Initialize(owner);
    OwnerNameValue->text = StringUtil::AsTyped(owner->OwnerName());
    ElapsedTimeValue->text = owner->ElapsedGameTimeYearText();
    InvitationIdValue->text = owner->InvitationIdText();
    // An empty crown name is replaced by a text that says none is set.
    CrownNameValue->text = owner->CrownNameText().empty() ? "未設定" : owner->CrownNameText();
    CrownPositionValue->text = owner->isPrefixCrownName() ? "前" : "後";
    for (const auto& [info, text] : kRecord)
        OwnerInfoView->AddRow()->Get<FriendCrownNameListNodePresenter>()->Show(ExOwnerInfoEnum::Name(info),
                                                                               ((*owner).*text)());
}
