#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "shop/RentedFacilityPresenter.h"
#include "shop/ShopExtendListNodePresenter.h"
#include "ways/ShopView.h"

// The contract of the farm has run out, or that of the camp: the player signs the same again, or chooses another size.
class FacilitiesContractPresenter : public BaseViewPresenter<ShopView> {
public:
    void OnStart() override;

private:
    void SetupForGrasslandContract();
    void SetupForStableContract();
    void Ask(const char* messageId, const CanvasTemplate& otherSizes);
    void ShowUpdateContractUI(bool isShow);

    FIELD(Handle<RentedFacilityPresenter>, Rented);
    FIELD(Handle<Object>, Choice, BackButton);
    FIELD(Handle<Button>, ChangeContractButton, UpdateContractButton);

    FIELD(Handle<Object>, Renewal);
    FIELD(Handle<ShopExtendFarmListNodePresenter>, SameFarm);
    FIELD(Handle<ShopExtendStableListNodePresenter>, SameCamp);
    FIELD(Handle<Button>, BackToChoiceButton);
};
