#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ways/RaceView.h"

// The card of a battle: who runs. Each slug runs as suits it best.
class BattleRaceCardPresenter : public BaseViewPresenter<RaceView> {
public:
    void OnCreate() override;
    void OnStart() override;

private:
    FIELD(Handle<Button>, ExecuteRaceStartButton, RecButton);
};
