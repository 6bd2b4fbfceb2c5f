#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "ways/GachaView.h"

// One of the envelopes of a draw. In the end it shows the face of the sire that was in it.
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
