/*
 * Translates a way of resting into the item that stands for it. The pairs are written out, so the
 * two enums need not share their numbers.
 */
#include "framework/enums/ExhaustionRecoveryEnum.h"

#include "engine/TableOf.h"

namespace {
struct Rest { ExhaustionRecoveryEnum key; ItemEnum item; };
constexpr auto kRests = TableOf<Rest>({
    {ExhaustionRecoveryEnum::None, ItemEnum::None},
    {ExhaustionRecoveryEnum::RestOneMonth, ItemEnum::RestOneMonth},
    {ExhaustionRecoveryEnum::RestTwoMonth, ItemEnum::RestTwoMonth},
    {ExhaustionRecoveryEnum::Spa, ItemEnum::Spa},
});
}

ItemEnum ExExhaustionRecoveryEnum::GetItemEnum(ExhaustionRecoveryEnum recovery) { return kRests[recovery].item; }
