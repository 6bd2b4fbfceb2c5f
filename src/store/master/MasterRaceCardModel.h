#pragma once

#include "store/master/MasterModel.h"
#include "store/master/MasterRaceCardEntity.h"

class MasterRaceCardModel : public MasterModel<MasterRaceCardEntity, MasterRaceCardModel> {};
