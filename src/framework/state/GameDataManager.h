#pragma once

#include <map>
#include <vector>

#include "engine/Row.h"
#include "framework/Singleton.h"
#include "framework/enums/ExhaustionRecoveryEnum.h"

class GameRacerEntity;
class MasterJockeyEntity;

// What screens share about the current race, and a few of the player's choices. Any screen may read and write it.
class GameDataManager : public Singleton<GameDataManager> {
public:
    // ---- Choices
    ExhaustionRecoveryEnum _selectExhaustionRecovery = ExhaustionRecoveryEnum::None;
    int _beforeFeedingWeight = 0;
    int _selectRaceCardId = 0;  // 0: none
    Row<MasterJockeyEntity> _selectJockey;
    Row<GameRacerEntity> _selectPaddockRacer;
    bool isForcePaddock = false;  // the paddock is shown on the way to the race card, not visited from it

    // ---- The race; distances are in metres from the start
    float _goalPosition = 0;
    float _distanceTo3rdCorner = 0;
    float _distanceTo4thCorner = 0;
    float _distanceToLastStraight = 0;
    bool _isStraightOnlyCourse = false;
    bool isSkipped = false;
    std::vector<int> _realTimeRankingList;  // the leader's id first
    Row<GameRacerEntity> _previousTopRacer;  // the leader in the last commentary
    std::map<int, int> _remain600mOrder, _remain200mOrder;  // each racer's place, by id, at that distance from the goal

    std::vector<Handle<Object>> SlugHudList;  // the name plates of the slugs in this world
};
