#pragma once

#include "framework/BaseViewPresenter.h"
#include "racer/GameRacerView.h"

// More foals were born than the farm has room for: the player rents a larger one, or finds them another home. It asks
// again whenever he comes back here.
class FoalOverCapacityPresenter : public BaseViewPresenter<GameRacerView> {
public:
    void OnStart() override;

private:
    Routine MakeRoom();
};
