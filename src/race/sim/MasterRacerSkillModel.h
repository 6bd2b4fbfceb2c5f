/*
 * Gives access to the racer skills of the master data.
 */
#pragma once

#include "race/sim/MasterRacerSkillEntity.h"
#include "store/master/MasterModel.h"

class MasterRacerSkillModel : public MasterModel<MasterRacerSkillEntity, MasterRacerSkillModel> {};
