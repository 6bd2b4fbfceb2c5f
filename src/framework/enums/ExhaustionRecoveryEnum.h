#pragma once

#include "shared/ItemEnums.h"

// How a tired slug can rest.
enum class ExhaustionRecoveryEnum { None, RestOneMonth, RestTwoMonth, Spa };

namespace ExExhaustionRecoveryEnum {
ItemEnum GetItemEnum(ExhaustionRecoveryEnum recovery);
}
