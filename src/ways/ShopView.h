#pragma once

#include "ui/CommonView.h"

// Opens the screens of the shop.
class ShopView : public CommonView {
public:
    static constexpr CanvasTemplate
        CreateBuyItem{"Prefabs/UI/Canvas - ShopBuyItem", OnStackAlone},
        // A larger farm or stable, or another one when the contract has run out or foals find no place
        CreateExtendGrassland{"Prefabs/UI/Canvas - ShopExtendGrassland", OnStackAlone},
        CreateExtendStable{"Prefabs/UI/Canvas - ShopExtendStable", OnStackAlone},
        CreateContractGrassland{"Prefabs/UI/Canvas - ShopExtendGrassland", OnStack, "contractexpire"},
        CreateContractStable{"Prefabs/UI/Canvas - ShopExtendStable", OnStack, "contractexpire"},
        CreateFoalOverGrassland{"Prefabs/UI/Canvas - ShopExtendGrassland", OnStack, "foalover"},
        // A new contract for the current one
        CreateUpdateGrasslandContract{"Prefabs/UI/Canvas - FacilitiesContract", OnStackAlone, "grassland"},
        CreateUpdateStableContract{"Prefabs/UI/Canvas - FacilitiesContract", OnStackAlone, "stable"},
        CreateSaleBroodmare{"Prefabs/UI/Canvas - ShopSaleBroodmare", OnStackAlone},
        CreateShopPromotion{"Prefabs/UI/Canvas - ShopPromotion", OnStackAlone, "shoppromotion_"};  // by its id
    static void CreateSaleBroodmareConfirm(int userRacerId, RaceRacerTypeEnum raceRacerType);
};
