/*
 * Lists the shop's offers in their sort order and sells them. The screen makes one line for each
 * offer, and each line then runs its own purchase routine, from the tap to the confirmation. The
 * question before a purchase shows stock and money as they are and as they would become. After a
 * sale the whole screen is replaced by a new one, so the lines never update their own numbers.
 */
#include "shop/ShopBuyItemPresenter.h"

#include "data/UserItemModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "engine/device/Reports.h"
#include "framework/ExCollection.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "store/master/BaseCalculation.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"
#include "ui/FillList.h"
#include "ui/LevelManager2.h"

using namespace GameConstants::DialogMessage;

namespace {
const ComponentType<ShopBuyItemPresenter> kType;
const ComponentType<ShopBuyItemListNodePresenter> kLineType;

// The only kind of item in an offer. Null for a mixed set, for which no stock is shown.
Row<MasterItemGroupSetsEntity> OnlyGoods(const MasterShopItemEntity& offer)
{
    const auto goods = offer.ItemGroupsSetsEntity();
    return goods.size() == 1 ? goods.front() : nullptr;
}

// Adds a number to the stock without changing it: with 3 owned, 0 more gives the text for 3 and 5
// more gives the text for 8.
std::string StockText(const MasterItemGroupSetsEntity& goods, int more)
{
    const int owned = UserItemModel::Get()->FindAmountByItemId(goods.ItemId());
    return BaseCalculation::ItemText(goods.ItemId(), owned + more, true);
}

// The format gets three values in this order: the present state, the arrow, and the emphasized
// future state.
std::string Change(const char* format, const std::string& now, const std::string& then)
{
    return Format(format, {now, "⇨", StringUtil::Emphasize(then)});
}

// Gives the last part of the question. With 500 gold and a price of 120 it shows 500 and 380.
// Costs other than gold, gems and free add nothing.
std::string CostChange(CostTypeEnum costType, int price)
{
    if (costType == CostTypeEnum::Gold) {
        const auto gold = UserItemModel::Get()->FindGoldQuantity();
        // A player without a gold row counts as owning 0. The amount is copied into the lambda, so
        // both texts start from the same number.
        const auto text = [owned = gold ? gold->amount() : 0](int spent) {
            return BaseCalculation::MoneyText(owned - spent, true, true);
        };
        return Change(ParchaseUserGold, text(0), text(price));
    }
    if (costType == CostTypeEnum::Gem) {
        const int owned = UserVirtualCurrencyModel::Player()->TotalGemAmount();
        return Change(ParchaseUserGem, BaseCalculation::GemText(owned, true), BaseCalculation::GemText(owned - price, true));
    }
    return costType == CostTypeEnum::Free ? "\n" : "";
}
}

void ShopBuyItemPresenter::OnStart()
{
    const auto offers = ExCollection::OrderBy(MasterShopItemModel::Get()->FindAll(),
                                              [](const auto& offer) { return offer->SortNo(); });
    FillList<ShopBuyItemListNodePresenter>(ShopItemScrollView, offers);
}

void ShopBuyItemListNodePresenter::Show(const Row<MasterShopItemEntity>& offer)
{
    _offer = offer;
    // Without an icon in the asset bundle, the picture already on the line stays.
    if (const Sprite icon = _offer->IconSpriteFromAssetBundle()) IconImage->sprite = icon;
    ItemNameText->text = _offer->Name();
    DescriptionText->text = _offer->Description();
    Price->Show(_offer->CostType(), _offer->Price());
    const auto goods = OnlyGoods(*_offer);
    QuantityText->text = goods ? Format(GameConstants::String::UserItemQuantity, {StockText(*goods, 0)}) : "";
    // Purchase handles a single tap. Repeat starts it again when it ends, so after a refusal or a
    // "no" the button works once more.
    Repeat(this, [this] { return Purchase(); });
}

// If a check or the server refuses, the player has already been told why.
Routine ShopBuyItemListNodePresenter::Purchase() const
{
    co_await ExCustomTrigger::OnClick(BuyButton);
    // Checked after the tap, not when the line is filled, so it uses what the player owns at that
    // moment.
    if (!DrevaltValidation::EnoughCost(_offer->CostType(), _offer->Price())) co_return;
    const bool yes = co_await AskYesNoDialog(Question(), HorizontalAlign::Left);
    if (!yes) co_return;
    const auto purchase = co_await HttpClient::PurchaseItemApi(_offer->Id());
    if (!purchase) co_return;

    // Reported only when the server has accepted the purchase.
    OfferWall::Get().Report(GameConstants::OfferWall::BuyItem, _offer->Name(), 1);
    co_await TellInDialog(Format(ParchaseConfirm, {_offer->Name()}), HorizontalAlign::Left);
    // The old screen is removed before the new one opens, so the two don't pile up on the stack.
    LevelManager2::Instance()->ClearLastStackObject(1);
    ShopView::CreateBuyItem();  // with what the player owns now
}

std::string ShopBuyItemListNodePresenter::Question() const
{
    const auto goods = OnlyGoods(*_offer);
    // A mixed set has no single stock to compare, so a line break takes the place of that part.
    const std::string stock =
        goods ? Change(ParchaseUserItem, StockText(*goods, 0), StockText(*goods, goods->Amount())) : "\n";
    return Format(Parchase, {_offer->Name()}) + stock + CostChange(_offer->CostType(), _offer->Price());
}
