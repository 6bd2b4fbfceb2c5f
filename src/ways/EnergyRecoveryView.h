#pragma once

#include "ui/CommonView.h"

// Opens the screens where sires give their energy to another one, which is chosen in CommonView::CreateEnergyRecovery.
class EnergyRecoveryView : public CommonView {
public:
    static constexpr CanvasTemplate
        CreateEnergySelectElementSire{"Prefabs/UI/Canvas - EnergySelectElementSire"},
        CreateEnergySelectElementSireList{"Prefabs/UI/Canvas - EnergySelectElementSireList"},
        CreateEnergySireDetail{"Prefabs/UI/Canvas - EnergySireDetail"},  // all about the sire with this id
        CreateEnergyResult{"Prefabs/UI/Canvas - EnergyResult"};  // for the sire that was given energy
};
