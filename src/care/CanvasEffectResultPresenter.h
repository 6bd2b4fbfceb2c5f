#pragma once

#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"

// What a meal has done for a slug. The way leads back to the camp.
class CanvasEffectResultPresenter : public GameCore::BasePresenter {
public:
    void OnStart() override;

private:
    Routine ShowMeal() const;

    FIELD(Handle<Object>, ResultFeed);
    FIELD(Handle<Text>, WeightValuetext);
};
