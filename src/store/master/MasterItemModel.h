#pragma once

#include "framework/FeedEnum.h"
#include "store/master/MasterItemEntity.h"
#include "store/master/MasterModel.h"

class MasterItemModel : public MasterModel<MasterItemEntity, MasterItemModel> {
public:
    Row<MasterItemEntity> FindByJockeyId(int jockeyId) const;  // the jockey's contract
};
extern template std::shared_ptr<MasterItemModel> CacheManager::GetClass();
