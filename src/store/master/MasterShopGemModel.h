#pragma once

#include "store/master/MasterModel.h"

// An offer of gems for real money. The server lists none.
class MasterShopGemEntity : public BaseEntity {};

class MasterShopGemModel : public MasterModel<MasterShopGemEntity, MasterShopGemModel> {};
