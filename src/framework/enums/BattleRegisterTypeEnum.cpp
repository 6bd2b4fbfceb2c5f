/*
 * Turns a team slot into its two labels, a plain one and one with spacing tags. Both lookups go
 * through SlotOf, which settles what an invalid slot yields, so the two can't disagree.
 */
#include "framework/enums/BattleRegisterTypeEnum.h"

#include "engine/TableOf.h"

namespace {
struct Slot { BattleRegisterTypeEnum key; const char* name; const char* typeName; };
constexpr auto kSlots = TableOf<Slot>({
    {BattleRegisterTypeEnum::TWO_YEARS_OLD_MALE, "2歳♂", "2<space=-4>歳♂"},
    {BattleRegisterTypeEnum::TWO_YEARS_OLD_FEMALE, "2歳♀", "2<space=-4>歳♀"},
    {BattleRegisterTypeEnum::THREE_YEARS_OLD_MALE, "3歳♂", "3<space=-4>歳♂"},
    {BattleRegisterTypeEnum::THREE_YEARS_OLD_FEMALE, "3歳♀", "3<space=-4>歳♀"},
    {BattleRegisterTypeEnum::FOUR_YEARS_OLD_MALE, "4歳以上♂", "4<space=-4>歳<space=-4>以<space=-4>上♂"},
    {BattleRegisterTypeEnum::FOUR_YEARS_OLD_FEMALE, "4歳以上♀", "4<space=-4>歳<space=-4>以<space=-4>上♀"},
    {BattleRegisterTypeEnum::FAVORITE, "とっておき", "と<space=-16>っ<space=-16>て<space=-10>お<space=-10>き"},
});

const Slot& SlotOf(BattleRegisterTypeEnum slot)
{
    // Static because SlotOf returns a reference, which must outlive the call.
    static constexpr Slot kNoSlot{{}, "", ""};
    const Slot& found = kSlots[slot];
    // The table returns a row even where the slot has none of its own, so only a matching key
    // proves the hit.
    return found.key == slot ? found : kNoSlot;
}
}

std::string ExBattleRegisterTypeEnum::Name(BattleRegisterTypeEnum slot) { return SlotOf(slot).name; }
std::string ExBattleRegisterTypeEnum::TypeName(BattleRegisterTypeEnum slot) { return SlotOf(slot).typeName; }
