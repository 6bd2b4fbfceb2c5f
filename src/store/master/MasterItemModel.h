#pragma once

#include "framework/FeedEnum.h"
#include "store/master/MasterItemEntity.h"
#include "store/master/MasterModel.h"

class MasterItemModel : public MasterModel<MasterItemEntity, MasterItemModel> {
public:
    Row<MasterItemEntity> FindByFeedEnum(FeedEnum feed) const;
    Row<MasterItemEntity> FindByJockeyId(int jockeyId) const;  // the jockey's contract
    std::vector<Row<MasterItemEntity>> FindAllFood() const;    // of each kind the one that keeps
    Sprite IconPackFromAssetBundle() const;                    // of several items that are had together
};
extern template std::shared_ptr<MasterItemModel> CacheManager::GetClass();
