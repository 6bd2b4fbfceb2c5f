#pragma once

#include "store/BaseModel.h"

// How the trainer sees the chance of a slug in a race of this month, before it is entered.
class GameRaceOutlookEntity : public BaseEntity {
public:
    int RacerId() const { return uri; }
    int RaceCardId() const { return rci; }
    double Odds() const { return os / 10.0; }

private:
    FIELD(int, uri, rci, os);
};

class GameRaceOutlookModel : public BaseModel<GameRaceOutlookEntity, GameRaceOutlookModel> {
public:
    // None from a server whose trainer keeps it to himself.
    Row<GameRaceOutlookEntity> Find(int racerId, int raceCardId) const
    {
        return FindWhere([=](const auto& race) { return race.RacerId() == racerId && race.RaceCardId() == raceCardId; });
    }
};
