/*
 * Finds items by what they stand for rather than by id: a feed, a jockey's contract or a basic
 * food. Each search goes through the lookups inherited from the table's base class.
 */
#include "store/master/MasterItemModel.h"

#include "store/master/MasterDownloadModel.h"

// Matches the extern template line in the header, which stops including files from making their
// own copy; without this definition they may fail to link.
template std::shared_ptr<MasterItemModel> CacheManager::GetClass();

Row<MasterItemEntity> MasterItemModel::FindByFeedEnum(FeedEnum feed) const
{
    // Works because the number of an item's enum value is also its row id.
    return FindById(static_cast<int>(ExFeedEnum::GetItemEnum(feed)));
}

Row<MasterItemEntity> MasterItemModel::FindByJockeyId(int jockeyId) const
{
    return FindWhere([=](const auto& item) {
        // The id alone is not enough: RelationId() may refer to something other than a jockey.
        return item.Relation() == ItemRelationEnum::Jockey && item.RelationId() == jockeyId;
    });
}

std::vector<Row<MasterItemEntity>> MasterItemModel::FindAllFood() const
{
    return FindAllWhere([](const auto& item) {
        // A group carries the id of its main item. Food 12 in group 12 is kept, while food 13 in
        // group 12 is a variant and left out.
        return item.ItemCategory() == ItemCategoryEnum::Food && item.ItemGroupId() == item.Id();
    });
}

Sprite MasterItemModel::IconPackFromAssetBundle() const
{
    return MasterDownloadModel::Get()->LoadSprite("item_icon", "pack");
}
