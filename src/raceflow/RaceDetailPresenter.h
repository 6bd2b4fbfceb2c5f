#pragma once

#include <vector>

#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "raceflow/CoursePlan.h"
#include "raceflow/RaceFacts.h"
#include "ways/RaceView.h"

// All about one race: the chosen one, or else the one that the player has entered.
class RaceDetailPresenter : public BaseViewPresenter<RaceView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<Object>, UserRacerInfoHeader);
    FIELD(::RaceFacts, RaceFacts);
    FIELD(Handle<Object>, Prizes, Stroll);  // battles have no prizes, but room for a stroll
    FIELD(std::vector<Handle<Text>>, PrizeValue);  // from the first place to the fifth
    FIELD(Handle<CoursePlan>, Course);
};
