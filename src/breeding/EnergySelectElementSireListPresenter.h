#pragma once

#include "breeding/SireGridProperty.h"
#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ways/EnergyRecoveryView.h"

// Who gives his energy away? The player marks up to ten.
class EnergySelectElementSireListPresenter : public BaseViewPresenter<EnergyRecoveryView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<Button>, ResetButton, ExecuteSelectSireButton);
    FIELD(Handle<Object>, ExecuteSelectSireButtonBlock);
    FIELD(Handle<SireGridProperty>, SireGrid);
};
