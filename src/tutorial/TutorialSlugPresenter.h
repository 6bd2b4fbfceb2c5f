#pragma once

#include "framework/BaseViewPresenter.h"
#include "racer/GameRacerView.h"

// A slug on the stand of the first choice, named after its id. It looks to the middle.
class TutorialSlugPresenter : public BaseViewPresenter<GameRacerView> {
public:
    void OnStart() override;
    void OnFrame() override;

private:
    Vector3 offsetRotate{0, 0, 0};
};
