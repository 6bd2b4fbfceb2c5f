#pragma once

#include "engine/animation/Animator.h"
#include "engine/ui/Image.h"
#include "framework/BaseViewPresenter.h"
#include "framework/enums/RarityEnum.h"
#include "ways/GachaView.h"

// The world of the lottery: the box gives a lot, in one of eight ways, and then the envelopes are opened.
class GachaAnimationPresenter : public BaseViewPresenter<GachaView> {
public:
    void OnStart() override;

private:
    void Decorate() const;
    Routine GachaAnimationRoutine(RarityEnum best) const;

    FIELD(Handle<Animator>, Box);
    FIELD(Handle<Image>, BoxBack, BoxFront, Ticket);
    FIELD(Handle<Object>, Level_2);  // the light that falls out of the box
};
