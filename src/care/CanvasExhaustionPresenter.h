#pragma once

#include "care/RestCard.h"
#include "framework/BasePresenter.h"

// A slug that cannot go on: it rests in one of three ways, and nothing else leads out of here.
class CanvasExhaustionPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    void ShowRests() const;
    Routine Choose(Handle<RestCard> card) const;

    FIELD(Handle<Object>, UserRacerInfo1, Rests);
};
