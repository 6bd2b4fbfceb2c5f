/*
 * Gives access to the jockey skills of the master data.
 */
#pragma once

#include "race/sim/MasterJockeySkillEntity.h"
#include "store/master/MasterModel.h"

class MasterJockeySkillModel : public MasterModel<MasterJockeySkillEntity, MasterJockeySkillModel> {};
