#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "shop/Facility.h"
#include "ui/CommonView.h"
#include "ui/PriceTag.h"

// A farm or a camp whose contract can be signed: another one, or the present one again.
class ShopExtendListNodePresenter : public BaseViewPresenter<CommonView> {
protected:
    void Offer(Facility facility, int rentedId);
    virtual Routine Enter() = 0;  // when it is signed
    virtual bool IsRoomNeeded() const { return true; }

private:
    Routine Contract(Facility facility);

    FIELD(Handle<Image>, ItemIcon);
    FIELD(Handle<Text>, ItemNameText, PlacesText, ContractButtonText);
    FIELD(Handle<PriceTag>, Price);
    FIELD(Handle<Button>, ContractButton);
};

class ShopExtendFarmListNodePresenter : public ShopExtendListNodePresenter {
public:
    void Show(const Row<MasterGrasslandEntity>& farm);
    bool isFoalOver = false;  // newborn foals wait for a place

private:
    Routine Enter() override;
    bool IsRoomNeeded() const override { return !isFoalOver; }
};

class ShopExtendStableListNodePresenter : public ShopExtendListNodePresenter {
public:
    void Show(const Row<MasterStableEntity>& camp);

private:
    Routine Enter() override;
};
