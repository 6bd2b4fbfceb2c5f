#pragma once

#include <string>

// The slots of a player's team for races against other players.
enum class BattleRegisterTypeEnum {
    TWO_YEARS_OLD_MALE = 1,
    TWO_YEARS_OLD_FEMALE,
    THREE_YEARS_OLD_MALE,
    THREE_YEARS_OLD_FEMALE,
    FOUR_YEARS_OLD_MALE,
    FOUR_YEARS_OLD_FEMALE,
    FAVORITE,
};

// Both are empty for an invalid slot.
namespace ExBattleRegisterTypeEnum {
std::string Name(BattleRegisterTypeEnum slot);
std::string TypeName(BattleRegisterTypeEnum slot);  // with the letters closer together, for small panels
}
