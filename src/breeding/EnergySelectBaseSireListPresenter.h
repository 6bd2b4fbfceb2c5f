#pragma once

#include "breeding/SireGridProperty.h"
#include "framework/BaseViewPresenter.h"
#include "ways/EnergyRecoveryView.h"

// The choice of the sire that is to get new energy. It needs at least two sires, as another one must give it.
class EnergySelectBaseSireListPresenter : public BaseViewPresenter<EnergyRecoveryView> {
public:
    void OnStart() override;

private:
    Routine Advise() const;

    FIELD(Handle<SireGridProperty>, SireGrid);
};
