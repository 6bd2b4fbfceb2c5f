/*
 * Fills a card with the name, effect and price of one rest. The owner sets `recovery` first and
 * the picture itself; the card finds the item through `Rest::ItemOf`.
 */
#include "care/RestCard.h"

#include <cstdlib>

#include "care/Rest.h"
#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "store/master/MasterEffectModel.h"
#include "store/master/MasterItemEntity.h"

namespace {
const ComponentType<RestCard> kType;
}

void RestCard::Show() const
{
    const auto item = Rest::ItemOf(recovery);
    const int step = item->MasterEffect()->ExhaustionStep();
    NameText->text = item->Name();
    // The effect is shown without its sign: a step of -30 reads 30. The preview below gets the
    // signed step.
    RecoveryText->text = Format(GameConstants::String::ExhaustionRecovery, {std::abs(step)});
    Price->Show(*item);
    // Cards without this text end here and need no selected slug.
    if (!ExhaustionText) return;
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    ExhaustionText->text =
        racer->GetExhaustionString(false, 0) + " → " + StringUtil::Size(racer->GetExhaustionString(true, step), 30);
}
