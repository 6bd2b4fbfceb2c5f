#include "framework/GlobalValue.h"
#include "ui/BackButtonPresenter.h"

namespace {
// Whoever goes back has chosen nobody.
class EnergyRecoveryBackButtonPresenter : public BackButtonPresenter {
    void DoWhenButtonDown() override
    {
        GlobalValue::ResetEnergyRecoveryParameters();
        BackButtonPresenter::DoWhenButtonDown();
    }
};
const ComponentType<EnergyRecoveryBackButtonPresenter> kType;
}
