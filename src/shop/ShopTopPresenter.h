#pragma once

#include <vector>

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "framework/BaseViewPresenter.h"
#include "ways/ShopView.h"

// The shop: a button for each thing that it sells, and promotions that slide by.
class ShopTopPresenter : public BaseViewPresenter<ShopView> {
public:
    void OnStart() override;

private:
    Routine Advertise();
    void ShowPage(std::size_t page, std::size_t count) const;

    FIELD(Handle<Button>, BuyItemButton, ExtendFarmButton, ExtendStableButton, SaleBroodmareButton);
    FIELD(Handle<Object>, Banners);  // two of them side by side; only the left one is seen when they rest
    FIELD(std::vector<Handle<Image>>, PageDrop);  // one for each promotion
    FIELD(Handle<Button>, LeftBannerButton, RightBannerButton);
    FIELD(Handle<Image>, LeftBannerImage, RightBannerImage);

    int _leftBannerId = 0, _rightBannerId = 0;  // the promotions that they lead to
};
