/*
 * Gives the skills a master table, whose rows parse their own rules.
 */
#pragma once

#include "store/master/MasterModel.h"
#include "store/master/MasterRacerSkillEntity.h"

class MasterRacerSkillModel : public MasterModel<MasterRacerSkillEntity, MasterRacerSkillModel> {};
