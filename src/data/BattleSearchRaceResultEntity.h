/*
 * Holds the values of one found race and offers them read-only under longer names. Plain values
 * are returned as they are stored, while the jockey, the course and its place are looked up in the
 * master models, which must be filled by then.
 */
#pragma once

#include "framework/enums/RacecourseEnums.h"
#include "framework/enums/SexEnum.h"
#include "store/BaseEntity.h"

// Declarations are enough here, since the methods that use these rows are defined in the source
// file.
class MasterJockeyEntity;
class MasterRacecourseEntity;
class MasterRacecoursePlaceEntity;

// A race against other players that was found by its invitation number, and its host. It is in no table.
class BattleSearchRaceResultEntity : public BaseEntity {
public:
    int BattleUserRacerId() const { return urci; }  // of the host
    int BattleInvitationId() const { return cii; }
    int JoinedCount() const { return jc; }
    bool IsHavingResult() const { return ihr; }

    SexEnum SexType() const { return se; }
    int AgeId() const { return ai; }
    int RacerRarityId() const { return rri; }
    int RacerColorId() const { return rci; }
    // Gives the row of the jockey, not the id.
    Row<MasterJockeyEntity> BattleJockeyId() const;

    Row<MasterRacecourseEntity> MasterRacecourse() const;
    Row<MasterRacecoursePlaceEntity> MasterRacecoursePlace() const;
    RacecourseWeatherEnum BattleRaceWeatherId() const { return crwi; }
    RaceCourseConditionEnum BattleRaceConditionId() const { return crci; }
    int BattleStartHour() const { return cthi; }
    int BattleStartMinute() const { return ctmi; }
    const std::string& StartTime() const { return st; }  // as the server wrote it
    int RaceDuration() const { return rd; }

    int UserId() const { return userId; }
    // A reference into this entity: copy the text if it must outlive it. The same holds for the
    // other strings.
    const std::string& OwnerName() const { return name; }
    const std::string& CrownName() const { return crownName; }

private:
    FIELD(int, urci, cii, jc);
    FIELD(bool, ihr);
    FIELD(SexEnum, se);
    FIELD(int, ai, rri, rci, cji, ri);
    FIELD(RacecourseWeatherEnum, crwi);
    FIELD(RaceCourseConditionEnum, crci);
    FIELD(int, cthi, ctmi);
    FIELD(std::string, st);
    FIELD(int, rd, userId);
    FIELD(std::string, name, crownName);
};
