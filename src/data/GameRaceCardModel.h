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
    std::vector<Row<GameRaceCardEntity>> FindAllRaceCard(int raceCardId) const
    {
        return FindAllWhere([=](const auto& card) { return card.RaceCardId() == raceCardId; });
    }
    bool HasRun(int raceCardId) const { return !FindAllRaceCard(raceCardId).empty(); }
};
