#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "racer/GameRacerView.h"

// The two arrows beside a slug that the camera is close to. They lead round from slug to slug: through the garden from
// left to right, then through the stable.
class ChangeModelArrowCanvasPresenter : public BaseViewPresenter<GameRacerView> {
public:
    void OnCreate() override;
    void OnStart() override;  // shown and hidden together with their panel
    void SwitchSlug(bool isRight);

private:
    FIELD(Handle<Button>, LeftButton, RightButton);
};
