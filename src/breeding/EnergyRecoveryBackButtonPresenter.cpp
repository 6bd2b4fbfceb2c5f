#include "framework/state/GlobalValue.h"
#include "ui/BackButtonPresenter.h"

namespace {
// Going back also resets the choice of sires.
class EnergyRecoveryBackButtonPresenter : public BackButtonPresenter {
    void DoWhenButtonDown() override
    {
        GlobalValue::ResetEnergyRecoveryParameters();
        BackButtonPresenter::DoWhenButtonDown();
    }
};
const ComponentType<EnergyRecoveryBackButtonPresenter> kType;
}
