#pragma once

#include "store/BaseModel.h"

// A race of this month that the player has already run.
class GameRaceCardEntity : public BaseEntity {
public:
    int RaceCardId() const { return rci; }

private:
    FIELD(int, rci);
};

class GameRaceCardModel : public BaseModel<GameRaceCardEntity, GameRaceCardModel> {
public:
    bool HasRun(int raceCardId) const
    {
        return bool(FindWhere([=](const auto& card) { return card.RaceCardId() == raceCardId; }));
    }
};
