#pragma once

#include "breeding/SireGridProperty.h"
#include "framework/BaseViewPresenter.h"
#include "ways/EnergyRecoveryView.h"

// Which sire is to get new energy? It takes a second one to give it.
class EnergySelectBaseSireListPresenter : public BaseViewPresenter<EnergyRecoveryView> {
public:
    void OnStart() override;

private:
    Routine Advise() const;

    FIELD(Handle<SireGridProperty>, SireGrid);
};
