#pragma once

#include "engine/ui/Text.h"
#include "framework/BaseMonoBehaviour.h"

// The drink that is offered: what it would do, and how many there are.
class ConfirmApDrinkPresenter : public BaseMonoBehaviour {
public:
    void OnCreate() override;

private:
    FIELD(Handle<Text>, PointsText, AmountText);
};
