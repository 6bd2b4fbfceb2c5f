#pragma once

#include "framework/BaseViewPresenter.h"
#include "racer/GameRacerView.h"

// More foals were born than the farm has room for: the player rents a larger farm, or gives foals away. The adviser
// asks again whenever the player comes back to this screen.
class FoalOverCapacityPresenter : public BaseViewPresenter<GameRacerView> {
public:
    void OnStart() override;

private:
    Routine MakeRoom();
};
