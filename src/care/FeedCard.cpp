/*
 * Fills a card with one feed's picture, name, effect and price. Where the card has a weight text,
 * it also previews the selected slug's weight, and the effect shown is then cut to what the slug
 * can still gain.
 */
#include "care/FeedCard.h"

#include <algorithm>

#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "store/master/MasterEffectModel.h"
#include "store/master/MasterItemEntity.h"

namespace {
const ComponentType<FeedCard> kType;
}

void FeedCard::Show(const Row<MasterItemEntity>& food)
{
    _food = food;
    int step = _food->MasterEffect()->WeightStep();
    if (WeightText) {
        const auto racer = UserRacerModel::Get()->FindSelectRacerById();
        // With 3 left up to the maximum, a feed worth 5 shows 3, here and in `RecoveryText` below.
        // Cards without the weight text show the full 5.
        step = std::min(step, GameConstants::Value::MaxWeight - racer->Weight());  // anything above the maximum is lost
        WeightText->text = racer->WeightString(false, 0) + " → " + StringUtil::Size(racer->WeightString(true, step), 30);
    }
    Picture->sprite = _food->IconSpriteFromAssetBundle();
    NameText->text = _food->Name();
    RecoveryText->text = Format(GameConstants::String::FeedRecovery, {step});
    Price->Show(*_food);
}
