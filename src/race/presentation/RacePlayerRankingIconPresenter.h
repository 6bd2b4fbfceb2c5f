#pragma once

#include "engine/ui/Image.h"
#include "framework/BasePresenter.h"

// Lets the halo of the player's slug glow, so that it is found among twelve.
class RacePlayerRankingIconPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    FIELD(Handle<Image>, Halo);
    FIELD(float, AfterOutlineAlpha, OutlineFlashInterval);
};
