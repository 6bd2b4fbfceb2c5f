#pragma once

#include "breeding/SireGridProperty.h"
#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ways/EnergyRecoveryView.h"

// The choice of the sires that give their energy away, up to ten.
class EnergySelectElementSireListPresenter : public BaseViewPresenter<EnergyRecoveryView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<Button>, ResetButton, ExecuteSelectSireButton);
    FIELD(Handle<Object>, ExecuteSelectSireButtonBlock);
    FIELD(Handle<SireGridProperty>, SireGrid);
};
