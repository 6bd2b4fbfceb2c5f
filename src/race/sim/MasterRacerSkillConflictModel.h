/*
 * Stores pairs of racer skill ids that exclude each other, one pair to a row, with a model to look
 * them up.
 */
#pragma once

#include "store/BaseModel.h"

// Two skills that one slug should not have.
class MasterRacerSkillConflictEntity : public BaseEntity {
public:
    int RacerSkillId() const { return racerSkillId; }
    int RacerSkillConflictId() const { return racerSkillConflictId; }

private:
    FIELD(int, racerSkillId, racerSkillConflictId);
};

class MasterRacerSkillConflictModel
    : public BaseModel<MasterRacerSkillConflictEntity, MasterRacerSkillConflictModel> {};
