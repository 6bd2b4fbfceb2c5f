#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ways/EnergyRecoveryView.h"

// A sire, and places for those who give him their energy. They leave the farm for it.
class EnergySelectElementSirePresenter : public BaseViewPresenter<EnergyRecoveryView> {
public:
    void OnStart() override;

private:
    void ShowChosen() const;
    Routine OnClickExecuteRecoveryButton() const;
    Routine OnClickGachaButton() const;

    FIELD(Handle<Object>, UserSireInfo, ElementSireButtons, ExecuteRecoveryButtonBlock);
    FIELD(Handle<Button>, ExecuteRecoveryButton, GachaButton);
    FIELD(Handle<Text>, OriginalBreedCountValue);
};
