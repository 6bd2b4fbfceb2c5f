#pragma once

#include "framework/BaseMonoBehaviour.h"
#include "ui/PriceTag.h"

// The drink that is offered: what it would do, and how many there are.
class ConfirmApDrinkPresenter : public BaseMonoBehaviour {
public:
    void OnCreate() override;

private:
    FIELD(Handle<Text>, PointsText);
    FIELD(Handle<PriceTag>, Stock);
};
