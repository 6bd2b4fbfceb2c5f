#pragma once

#include "engine/ui/Text.h"
#include "race/presentation/CutInPresenter.h"

// The leader, when he is so far ahead that the camera shows the player's slug without him.
class RaceLeaderViewPresenter : public CutInPresenter {
public:
    void OnStart() override;

private:
    Handle<Camera> WantedCamera() const override;

    FIELD(Handle<Text>, LeaderValue, AheadValue);
};
