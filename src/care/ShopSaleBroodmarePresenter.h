/*
 * Pairs the list of broodmares on offer with its lines. The first presenter fills the scroll view
 * from the month's offers, and the second shows one offer and opens its details.
 */
#pragma once

#include "data/SaleBroodmareModel.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "ui/PriceTag.h"
#include "ways/ShopView.h"

// The broodmares that the shop offers this month.
class ShopSaleBroodmarePresenter : public BaseViewPresenter<ShopView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<ScrollView>, SaleBroodmareScrollView);
};

class ShopSaleBroodmareListNodePresenter : public BaseViewPresenter<ShopView> {
public:
    void Show(const Row<SaleBroodmareEntity>& offer);

private:
    FIELD(::SlugIconProperty, SlugIconProperty);
    FIELD(Handle<Text>, NameValue, HomeTownValue);
    FIELD(Handle<PriceTag>, Price);
    // Active if the offer was taken or her name is already on the farm; set once, in `Show`.
    FIELD(Handle<Object>, SoldOut);
    FIELD(Handle<Button>, SelectBroodmareButton);
};
