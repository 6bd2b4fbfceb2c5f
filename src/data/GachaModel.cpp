/*
 * Builds the texts that show what a lottery costs and gives, and finds lotteries by group, number
 * or ticket. The currency of a lottery steers the texts: it selects the number format, the
 * question before a draw and the place where the player's balance is looked up. Balances are read
 * anew from the user's models on each call, so a question reflects what is owned at that moment.
 */
#include "data/GachaModel.h"

#include "data/GachaGroupModel.h"
#include "data/UserItemModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "store/master/BaseCalculation.h"

namespace {
std::string AmountText(CostTypeEnum currency, std::int64_t amount)
{
    switch (currency) {
    case CostTypeEnum::Gem: return BaseCalculation::GemText(amount, true);
    case CostTypeEnum::Gold: return BaseCalculation::MoneyText(amount, true, true);
    case CostTypeEnum::FriendPoint: return BaseCalculation::FriendPointText(static_cast<int>(amount), true);
    default: return "";
    }
}

// The player may have no row for an item yet, which counts as owning 0.
std::int64_t AmountOf(const Row<UserItemEntity>& item) { return item ? item->amount() : 0; }
}

std::string GachaEntity::CostToString() const { return AmountText(ci, cs); }

std::string GachaEntity::CountToString() const
{
    // Free slugs are included here: 10 paid and 1 free read as 11.
    if (cn > 1) return Format(GameConstants::String::GachaCountContinuous, {cn + bc});
    return Format(GameConstants::String::GachaCount, {cn});
}

std::string GachaEntity::BonusCountToString() const
{
    using namespace GameConstants::String;
    return Format(BonusProfit, {StringUtil::Emphasize(Format(GachaBonusCount, {bc}))});
}

std::string GachaEntity::ConfirmText() const
{
    using namespace GameConstants;
    // Gem lotteries are named after their group, the other two by a fixed name. A currency without
    // a question, such as a ticket, gives an empty text.
    switch (ci) {
    case CostTypeEnum::Gem: {
        const auto group = GachaGroupModel::Get()->FindById(gachaGroupId);
        const auto gems = UserVirtualCurrencyModel::Player();
        return Ask(DialogMessage::GemGacha, group ? group->Name() : "", gems ? gems->TotalGemAmount() : 0);
    }
    case CostTypeEnum::Gold:
        return Ask(DialogMessage::GoldGacha, String::NormalGacha, AmountOf(UserItemModel::Get()->FindGoldQuantity()));
    case CostTypeEnum::FriendPoint:
        return Ask(DialogMessage::FpGacha, String::NormalGacha, AmountOf(UserItemModel::Get()->FindFriendPoint()));
    default: return "";
    }
}

std::string GachaEntity::Ask(const char* question, const std::string& name, std::int64_t owned) const
{
    // The order of the values must match the placeholders in the DialogMessage texts: name, slugs
    // including free ones, balance now, balance afterwards. With 500 owned and a cost of 300, the
    // last two are 500 and 200.
    return Format(question, {name, cn + bc, AmountText(ci, owned), StringUtil::Emphasize(AmountText(ci, owned - cs))});
}

std::vector<Row<GachaEntity>> GachaModel::FindAllByGachaGroupId(int gachaGroupId) const
{
    return FindAllWhere([=](const auto& gacha) { return gacha.GachaGroupId() == gachaGroupId; });
}

Row<GachaEntity> GachaModel::FindByGachaId(int gachaId) const
{
    return FindWhere([=](const auto& gacha) { return gacha.GachaId() == gachaId; });
}

// The enum's number serves as the row id, here 2. Inserting an enumerator before it would make
// this find another lottery.
Row<GachaEntity> GachaModel::FindDailyGacha() const { return FindById(static_cast<int>(GachaEnum::DailyNormal)); }

Row<GachaEntity> GachaModel::FindTicketGachaByRelationId(int relation_id) const
{
    const auto gacha = [=] {
        switch (static_cast<ItemEnum>(relation_id)) {
        case ItemEnum::GachaTicketRankA: return GachaEnum::FixedA;
        case ItemEnum::GachaTicketRankS: return GachaEnum::FixedS;
        case ItemEnum::GachaTicketRankSS: return GachaEnum::FixedSS;
        // Whatever is not one of the three ranked tickets leads to the single rare draw.
        default: return GachaEnum::Rare1;
        }
    };
    return FindById(static_cast<int>(gacha()));
}

bool GachaBonusPackModel::IsGachaBonus(int gachaId) const
{
    return static_cast<bool>(FindWhere([=](const auto& pack) { return pack.IsGachaBonus(gachaId); }));
}
