#pragma once

#include "engine/ui/Text.h"
#include "shop/GachaEnvelopePresenter.h"

// The result of a draw: the envelopes open one after the other, and each sire that is new to the player is shown in
// detail. Then the player can touch any face for its details, draw again, or go back.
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
