/*
 * Holds the table of jockey skills and adds no searches of its own to those of MasterModel.
 */
#pragma once

#include "store/master/MasterJockeySkillEntity.h"
#include "store/master/MasterModel.h"

class MasterJockeySkillModel : public MasterModel<MasterJockeySkillEntity, MasterJockeySkillModel> {};
