#pragma once

#include "engine/Color.h"
#include "store/master/MasterModel.h"

// A place with a racecourse, and how its courses run.
class MasterRacecoursePlaceEntity : public BaseEntity {
public:
    const std::string& Name() const { return name; }
    bool IsClockwise() const { return isClockwise; }
    bool HasSlopedStraight() const { return hasSlopedStraight; }
    bool HasTightTurn() const { return hasTightTurn; }

    std::string ClockwiseName() const;
    std::string NameWithTurn() const;  // "大都会(右)"
    Color SlopeTextColor() const;      // of the word 坂: faint where there is none
    Color TightTurnTextColor() const;

private:
    FIELD(std::string, name);
    FIELD(bool, isClockwise, hasSlopedStraight, hasTightTurn);
};

class MasterRacecoursePlaceModel : public MasterModel<MasterRacecoursePlaceEntity, MasterRacecoursePlaceModel> {};
