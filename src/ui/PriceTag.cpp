/*
 * Turns a price or an owned amount into an icon and a text. Both public ways end in the private
 * Show, which also hides the ribbon. For an item, pieces that expire come first, then the others,
 * and the price only when the player has neither.
 */
#include "ui/PriceTag.h"

#include "data/UserItemModel.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterItemEntity.h"

namespace {
const ComponentType<PriceTag> kType;

UserItemModel::Items FindAllLimited(const MasterItemEntity& item)
{
    const auto owned = UserItemModel::Get();
    return item.Relation() == ItemRelationEnum::Jockey ? owned->FindAllExpireJockeyItem(item.RelationId())
                                                       : owned->FindAllExpireItem(item.ItemGroupEnum());
}
}

void PriceTag::Show(CostTypeEnum costType, std::int64_t price)
{
    // A price of 0 or less counts as free whatever its type, so 0 gems show the icon of None and
    // not the gem.
    switch (price > 0 ? costType : CostTypeEnum::Free) {
    case CostTypeEnum::Free: return Show(ItemEnum::None, BaseCalculation::CostFreeText(price, hasUnit));
    case CostTypeEnum::Gem: return Show(ItemEnum::Gem, BaseCalculation::GemText(price, hasUnit));
    case CostTypeEnum::Gold: return Show(ItemEnum::Gold, BaseCalculation::MoneyText(price, hasUnit, true));
    case CostTypeEnum::FriendPoint:
        return Show(ItemEnum::FriendPoint, BaseCalculation::FriendPointText(static_cast<int>(price), hasUnit));
    }
}

bool PriceTag::Show(const MasterItemEntity& item)
{
    const auto limited = FindAllLimited(item);
    const int owned = UserItemModel::Get()->FindAmountByItemId(item.Id());
    if (!limited.empty()) {
        // The first expiring item gives the icon, but the amount is taken from the whole list.
        ShowOwned(limited.front()->itemId(), ExUserItemModel::GetTotalAmount(limited));
        // Has to follow ShowOwned, which ends by hiding the ribbon.
        PriceRibbon->SetActive(true);
    } else if (owned > 0) {
        ShowOwned(item.Id(), owned);
    } else {
        Show(item.CostType(), item.Cost());
    }
    return limited.empty() && owned <= 0;
}

void PriceTag::ShowOwned(int itemId, std::int64_t amount)
{
    Show(static_cast<ItemEnum>(itemId), BaseCalculation::ItemText(itemId, amount, hasUnit));
}

void PriceTag::Show(ItemEnum icon, const std::string& text)
{
    PriceIcon->sprite = CurrencyProperty.GetSprite(icon);
    PriceText->text = text;
    PriceRibbon->SetActive(false);
}
