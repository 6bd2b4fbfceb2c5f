#include "framework/BaseViewPresenter.h"
#include "ways/EnergyRecoveryView.h"

namespace {
// All about a sire, over the screens where energy is given away. It bears his id.
class EnergySireDetailPresenter : public BaseViewPresenter<EnergyRecoveryView> {
    void OnStart() override { UserSireInfo2->SetName(Host()->Name()); }

    FIELD(Handle<Object>, UserSireInfo2);
};
const ComponentType<EnergySireDetailPresenter> kType;
}
