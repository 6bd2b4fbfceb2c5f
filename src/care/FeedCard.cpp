#include "care/FeedCard.h"

#include <algorithm>

#include "data/UserRacerModel.h"
#include "framework/Format.h"
#include "framework/GameConstants.h"
#include "framework/StringUtil.h"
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
    int step = item->MasterEffect()->WeightStep();
    if (WeightText) {
        const auto racer = UserRacerModel::Get()->FindSelectRacerById();
        step = std::min(step, GameConstants::Value::MaxWeight - racer->Weight());  // what is eaten beyond is lost
        WeightText->text = racer->WeightString(false, 0) + " → " + StringUtil::Size(racer->WeightString(true, step), 30);
    }
    NameText->text = item->Name();
    RecoveryText->text = Format(GameConstants::String::FeedRecovery, {step});
    Price->Show(*item);
}
