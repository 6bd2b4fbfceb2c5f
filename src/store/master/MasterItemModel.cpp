#include "store/master/MasterItemModel.h"

#include "store/master/MasterDownloadModel.h"

template std::shared_ptr<MasterItemModel> CacheManager::GetClass();

Row<MasterItemEntity> MasterItemModel::FindByFeedEnum(FeedEnum feedEnum) const
{
    return FindById(static_cast<int>(ExFeedEnum::GetItemEnum(feedEnum)));
}

Row<MasterItemEntity> MasterItemModel::FindByJockeyId(int jockeyId) const
{
    return FindWhere([=](const auto& item) {
        return item.Relation() == ItemRelationEnum::Jockey && item.RelationId() == jockeyId;
    });
}

Sprite MasterItemModel::IconPackFromAssetBundle() const
{
    return MasterDownloadModel::Get()->LoadSprite("item_icon", "pack");
}
