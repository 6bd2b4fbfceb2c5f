#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "store/master/MasterBaseRacerEntity.h"
#include "ways/ShopView.h"

// The details of a broodmare in the shop, with the button to buy her.
class SaleBroodmareConfirmPresenter : public BaseViewPresenter<ShopView> {
public:
    void OnStart() override;

private:
    Routine OnClickBuyButton();

    FIELD(Handle<Button>, BuyButton);
    FIELD(Handle<Text>, BuyButtonText);
    FIELD(Handle<Object>, BuyButtonBlock);

    Row<MasterBaseRacerEntity> _baseSaleBroodmare;
};
