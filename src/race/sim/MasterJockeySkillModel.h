#pragma once

#include "race/sim/MasterJockeySkillEntity.h"
#include "store/BaseModel.h"

class MasterJockeySkillModel : public BaseModel<MasterJockeySkillEntity, MasterJockeySkillModel> {};
