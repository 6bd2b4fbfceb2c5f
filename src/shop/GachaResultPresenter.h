#pragma once

#include "engine/ui/Text.h"
#include "shop/GachaEnvelopePresenter.h"

// What the draw has given: the envelopes open one after the other, and each sire who is new to the player shows himself.
// Then every face can be touched, the same lottery drawn once more, and the way leads back.
class GachaResultPresenter : public BaseViewPresenter<GachaView> {
public:
    void OnStart() override;

private:
    Routine OpenEnvelopes();
    Routine ShowDetail(int place) const;
    void ShowChoice();
    Routine WaitForBackProcessing();

    FIELD(std::vector<Handle<GachaEnvelopePresenter>>, envelopeList);
    FIELD(Handle<Button>, backButton, onceAgainGachaButton, panelButton);
    FIELD(Handle<Object>, Envelopes);
    FIELD(Handle<Text>, Cost);  // of another draw

    int _count = 0;
};
