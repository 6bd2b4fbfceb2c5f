#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "ways/GachaView.h"

// One of the envelopes that a draw has given. What was in it looks out of it in the end.
class GachaEnvelopePresenter : public BaseViewPresenter<GachaView> {
public:
    void PrepareEnvelope(const Row<UserRacerEntity>& userRacer);
    void OpenEnvelope() const;
    void ChangeToIcon(bool isNew) const;

    FIELD(Handle<Button>, EnvelopeButton);

private:
    FIELD(Handle<Image>, Close, Open);
    FIELD(Handle<Object>, NamekujiIcon, NewIcon);
    FIELD(::SlugIconProperty, SlugIconProperty);
};
