/*
 * Shows one promotion: its period, text, goods and banner. The id travels in the name of the
 * screen's object, so whoever opens the screen must end the name with an underscore and the id.
 * The button leads on to the list of items for sale.
 */
#include "shop/ShopPromotionPresenter.h"

#include "framework/ExNumber.h"
#include "framework/text/ExString.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "store/master/MasterItemModel.h"
#include "store/master/MasterShopPromotionModel.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<ShopPromotionPresenter> kType;

// Puts each kind of goods on a line of its own, starting with a line break so that it can follow
// the promotion's text. Without a shop item the result is empty, and only that text is shown.
std::string GoodsText(const MasterShopPromotionEntity& promotion)
{
    std::string text;
    const auto offer = promotion.ShopItem();
    if (!offer) return text;
    for (const auto& goods : offer->ItemGroupsSetsEntity())
        text += "\n" + StringUtil::Emphasize(Format("・{0} x {1}", {goods->Item()->Name(), goods->Amount()}));
    return text;
}
}

void ShopPromotionPresenter::OnStart()
{
    // "shoppromotion_12" gives 12. The second argument, 0, is the fallback for a name without a
    // number.
    const int id = ExNumber::ToInt(ExString::SubStringAfter(Host()->Name(), "_"), 0);
    const auto promotion = MasterShopPromotionModel::Get()->FindById(id);
    PeriodText->text = Format("販売期間: {0} - {1}", {promotion->StartTimeText(), promotion->EndTimeText()});
    DescriptionText->text = promotion->PromotionText() + GoodsText(*promotion);
    PromotionImage->sprite = promotion->BannerSpriteFromAssetBundle();
    ExCustomTrigger::OnClick(ShopButton).Subscribe(this, [] {
        // This screen is closed first, so the list takes its place on the stack.
        LevelManager2::Instance()->ClearLastStackObject(1);
        ShopView::CreateBuyItem();
    });
}
