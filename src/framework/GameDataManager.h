#pragma once

#include <map>
#include <vector>

#include "engine/Row.h"
#include "framework/ExhaustionRecoveryEnum.h"
#include "framework/Singleton.h"

class GameRacerEntity;
class MasterJockeyEntity;

// The race that the player enters and watches, and a few more choices. Screens read and write it as they like.
class GameDataManager : public Singleton<GameDataManager> {
public:
    // ---- Choices
    ExhaustionRecoveryEnum _selectExhaustionRecovery = ExhaustionRecoveryEnum::None;
    int _beforeFeedingWeight = 0;
    int _selectRaceCardId = 0;  // 0: none
    Row<MasterJockeyEntity> _selectJockey;
    Row<GameRacerEntity> _selectPaddockRacer;
    bool isForcePaddock = false;  // the race card has led there by itself, and the paddock leads back

    // ---- The race; distances are in metres from the start
    float _goalPosition = 0;
    float _distanceTo3rdCorner = 0;
    float _distanceTo4thCorner = 0;
    float _distanceToLastStraight = 0;
    bool _isStraightOnlyCourse = false;
    bool isSkipped = false;
    std::vector<int> _realTimeRankingList;  // the leader's id first
    Row<GameRacerEntity> _previousTopRacer;  // whom the commentator last saw in front
    std::map<int, int> _remain600mOrder, _remain200mOrder;  // each racer's place, so far before the goal

    std::vector<Handle<Object>> SlugHudList;  // the name plates of the slugs in this world
};
