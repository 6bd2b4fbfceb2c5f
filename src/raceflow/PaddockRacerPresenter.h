#pragma once

#include <string>
#include <vector>

#include "engine/animation/Animator.h"
#include "framework/BaseViewPresenter.h"
#include "racer/GameRacerView.h"

// The slugs of a race, going round in the paddock. How they move tells their form.
class PaddockRacerPresenter : public BaseViewPresenter<GameRacerView> {
public:
    PaddockRacerPresenter() { RacersParentRotateSpeed = 3; }
    void OnStart() override;
    void OnFrame() override;

    Handle<Object> RacerObject(int racerId) const;  // by its number

    // The animator's trigger for a slug in that condition; `variant` is 1 or 2. Empty for an unknown condition.
    static std::string GetPaddockAnimatorParameterName(int formId, int variant);

private:
    void PlaceRacers();
    void SetRacerAnimation() const;
    Routine SwitchRacerAnimation();
    Routine GoOn();

    FIELD(float, RacersParentRotateSpeed);  // in degrees per second

    std::vector<Handle<Object>> _racers;
    bool _isHalted = false;
};
