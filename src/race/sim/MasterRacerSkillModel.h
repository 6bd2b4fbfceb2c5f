#pragma once

#include "race/sim/MasterRacerSkillEntity.h"
#include "store/BaseModel.h"

class MasterRacerSkillModel : public BaseModel<MasterRacerSkillEntity, MasterRacerSkillModel> {};
