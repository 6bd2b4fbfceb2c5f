#pragma once

#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"
#include "shop/RentedFacilityPresenter.h"
#include "ways/ShopView.h"

// The farms that the player can rent in place of his.
class ShopExtendGrasslandPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<RentedFacilityPresenter>, Rented);
    FIELD(Handle<::ScrollView>, ScrollView);
};

// The same for his training camp.
class ShopExtendStablePresenter : public BaseViewPresenter<ShopView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<RentedFacilityPresenter>, Rented);
    FIELD(Handle<::ScrollView>, ScrollView);
};
