#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ways/EnergyRecoveryView.h"

// The sire that gets new energy, and places for the sires that give it. Those leave the farm for ever.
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
