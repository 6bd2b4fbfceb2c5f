#pragma once

#include "race/sim/GameRacerEntity.h"
#include "race/sim/SimulateRace.h"
#include "store/BaseModel.h"

class MasterRaceCardEntity;

// The field of the current race. Orderings keep equal racers in table order; places are those of the current step.
class GameRacerModel : public BaseModel<GameRacerEntity, GameRacerModel> {
public:
    using Racers = std::vector<Row<GameRacerEntity>>;

    void InitializeField(const Value& rows) override;  // replaces the field

    Row<GameRacerEntity> FindPlayer() const;
    Racers OrderById() const;
    Racers OrderByOddsX10() const;  // the favourite first
    Racers OrderByDescendingSpeed() const;
    Racers OrderByDescendingStamina() const;
    Racers OrderByDescendingAcceleration() const;
    Racers OrderByDescendingSpirit() const;

    Racers OrderByPositionX() const;            // the leader first
    Racers OrderFromInsideByPositionY() const;  // from the rail outward
    Row<GameRacerEntity> FindFirstRacer() const { return OrderByPositionX().at(0); }
    Row<GameRacerEntity> FindSecondRacer() const { return OrderByPositionX().at(1); }
    Row<GameRacerEntity> FindThirdRacer() const { return OrderByPositionX().at(2); }
    Row<GameRacerEntity> FindFourthRacer() const { return OrderByPositionX().at(3); }
    Row<GameRacerEntity> FindLastRacer() const { return OrderByPositionX().back(); }
    Row<GameRacerEntity> FindFastestRacer() const;  // at this moment

    // Before the start, in this order. Only the skills are random.
    void UpdatePropertyBySkills(const MasterRaceCardEntity& raceCard);
    void UpdatePropertyInStart();
    void CalcRealParameterValues();

    SimulatedRace SimulateRace(bool hasSlope);  // on the current course; puts the field at the first step
    void UpdateSkipPosition(const RaceSteps& steps, int newShiftPoint);
};
extern template std::shared_ptr<GameRacerModel> CacheManager::GetClass();
