#pragma once

#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// The bar above the home screens: action points and the time to the next one, gold and gems. Spending plays a sound.
class UserInfoHeaderPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnCreate() override;
    void OnFrame() override;

    void DoApAnimation() { Start(ApAnimationRoutine()); }  // the flame flares up after a drink
    Routine ApAnimationRoutine();

private:
    FIELD(Handle<Text>, StaminaValue, StaminaTimeValue, GoldValue, GemValue);
    FIELD(Handle<Object>, ApImage, ApAnimation);
};
