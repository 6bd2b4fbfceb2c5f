/*
 * Opens two of the shop's screens from their canvas templates. Further setup happens only if the
 * template gave a screen.
 */
#include "shop/ShopView.h"

#include "ui/LevelManager2.h"

void ShopView::CreateSaleBroodmareConfirm(int userRacerId, RaceRacerTypeEnum raceRacerType)
{
    const auto confirm = CanvasTemplate{"Prefabs/UI/Canvas - SaleBroodmareConfirm"}(userRacerId);
    if (confirm) SetRacer(confirm, "UserBroodmareInfo2", userRacerId, raceRacerType);
}

void ShopView::CreateShopPromotion(int id)
{
    // The prefix and the id form the screen's name, from which ShopPromotionPresenter reads the id
    // back.
    constexpr CanvasTemplate kPromotion{"Prefabs/UI/Canvas - ShopPromotion", Apart, "shoppromotion_"};
    if (kPromotion(id)) LevelManager2::SetActiveFooterUI(false);
}
