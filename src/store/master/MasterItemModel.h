#pragma once

#include "framework/enums/FeedEnum.h"
#include "store/master/MasterItemEntity.h"
#include "store/master/MasterModel.h"

class MasterItemModel : public MasterModel<MasterItemEntity, MasterItemModel> {
public:
    Row<MasterItemEntity> FindByFeedEnum(FeedEnum feed) const;
    Row<MasterItemEntity> FindByJockeyId(int jockeyId) const;  // the jockey's contract
    std::vector<Row<MasterItemEntity>> FindAllFood() const;    // without the variants that expire
    Sprite IconPackFromAssetBundle() const;                    // stands for a set of several items
};
extern template std::shared_ptr<MasterItemModel> CacheManager::GetClass();
