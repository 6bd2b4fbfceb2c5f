#pragma once

#include "store/master/MasterModel.h"

// Two skills that a slug should not have together.
class MasterRacerSkillConflictEntity : public BaseEntity {
public:
    int RacerSkillId() const { return racerSkillId; }
    int RacerSkillConflictId() const { return racerSkillConflictId; }

private:
    FIELD(int, racerSkillId, racerSkillConflictId);
};

class MasterRacerSkillConflictModel
    : public MasterModel<MasterRacerSkillConflictEntity, MasterRacerSkillConflictModel> {};
