#include "framework/BaseViewPresenter.h"
#include "ways/EnergyRecoveryView.h"

namespace {
// The details of a sire, over the screens of energy recovery. The screen is named after his id.
class EnergySireDetailPresenter : public BaseViewPresenter<EnergyRecoveryView> {
    void OnStart() override { UserSireInfo2->SetName(Host()->Name()); }

    FIELD(Handle<Object>, UserSireInfo2);
};
const ComponentType<EnergySireDetailPresenter> kType;
}
