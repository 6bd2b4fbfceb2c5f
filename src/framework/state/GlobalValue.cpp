/*
 * Puts groups of the shared values back to their defaults; the base sire of the energy recovery
 * stays selected.
 */
#include "framework/state/GlobalValue.h"

void GlobalValue::Reset()
{
    _beforePlace = PlaceEnum::None;
    _beforeUi = UiEnum::None;
    _isRecordRace = false;
}

void GlobalValue::ResetEnergyRecoveryParameters()
{
    _energyRecoveryElementOrderHolderList.clear();
    _energyRecoveryNeedGold = 0;
    _energyRecoveryRecoveryAmount = 0;
}
