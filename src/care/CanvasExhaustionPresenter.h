#pragma once

#include "care/RestCard.h"
#include "framework/BasePresenter.h"

// The choice of a rest for an exhausted slug. The player cannot leave without choosing one.
class CanvasExhaustionPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    void ShowRests() const;
    Routine Choose(Handle<RestCard> card) const;

    FIELD(Handle<Object>, UserRacerInfo1, Rests);
};
