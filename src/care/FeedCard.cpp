#include "care/FeedCard.h"

#include "framework/Format.h"
#include "store/master/MasterEffectModel.h"
#include "store/master/MasterItemModel.h"

namespace {
const ComponentType<FeedCard> kType;
}

Row<MasterItemEntity> FeedCard::Item() const
{
    return MasterItemModel::Get()->FindById(static_cast<int>(ExFeedEnum::GetItemEnum(feed)));
}

void FeedCard::Show() const
{
    const auto item = Item();
    NameText->text = item->Name();
    RecoveryText->text = Format("体重 {0}kg 回復", {item->MasterEffect()->WeightStep()});
    Price->Show(*item);
}
