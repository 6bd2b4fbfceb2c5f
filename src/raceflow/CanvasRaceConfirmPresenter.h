#pragma once

#include <vector>

#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ways/RaceView.h"

// What there is to win in the race that the player has entered. The first touch starts it.
class CanvasRaceConfirmPresenter : public BaseViewPresenter<RaceView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<Object>, UserRacerInfoHeader);
    FIELD(std::vector<Handle<Text>>, PrizeValue);  // from the first place to the fifth
};
