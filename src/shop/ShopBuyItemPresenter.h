#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"
#include "store/master/MasterShopItemModel.h"
#include "ui/PriceTag.h"
#include "ways/ShopView.h"

// All sets of items that the shop sells. The player gets them at once, not through the inbox.
class ShopBuyItemPresenter : public BaseViewPresenter<ShopView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<ScrollView>, ShopItemScrollView);
};

class ShopBuyItemListNodePresenter : public BaseViewPresenter<ShopView> {
public:
    void Show(const Row<MasterShopItemEntity>& offer);

private:
    Routine Purchase() const;
    std::string Question() const;

    FIELD(Handle<Image>, IconImage);
    FIELD(Handle<Text>, ItemNameText, DescriptionText, QuantityText);
    FIELD(Handle<PriceTag>, Price);
    FIELD(Handle<Button>, BuyButton);

    Row<MasterShopItemEntity> _offer;
};
