/*
 * Labels a racer's class for the player. Several classes share a label: the early ones read like
 * their normal counterparts, sires and broodmares read the same whether for sale or not, and a
 * fetus reads like a child. A label thus can't identify a class.
 */
#include "framework/enums/RacerClassEnum.h"

#include "engine/TableOf.h"

namespace {
// The negative space tags pull letters together and are part of the returned string, so these
// labels belong in text that interprets such tags.
constexpr auto kNames = LabelsOf<RacerClassEnum>({
    {RacerClassEnum::None, ""},
    {RacerClassEnum::BEFORE_DEBUT, "デ<space=-12>ビ<space=-12>ュ<space=-12>ー<space=-12>前"},
    {RacerClassEnum::NO_VICTORY, "未勝利"},
    {RacerClassEnum::ENTRY_CLASS, "初級"},
    {RacerClassEnum::MIDDLE_CLASS, "中級"},
    {RacerClassEnum::HIGH_CLASS, "上級"},
    {RacerClassEnum::HIGHEST_CLASS, "最上級"},
    {RacerClassEnum::BEFORE_DEBUT_EARLY, "デ<space=-12>ビ<space=-12>ュ<space=-12>ー<space=-12>前"},
    {RacerClassEnum::NO_VICTORY_EARLY, "未勝利"},
    {RacerClassEnum::ENTRY_CLASS_EARLY, "初級"},
    {RacerClassEnum::CHILD, "チビな<space=-7>め"},
    {RacerClassEnum::SALE_BROODMARE, "母な<space=-7>め"},
    {RacerClassEnum::BROODMARE, "母な<space=-7>め"},
    {RacerClassEnum::SALE_SIRE, "父な<space=-7>め"},
    {RacerClassEnum::SIRE, "父な<space=-7>め"},
    {RacerClassEnum::RENTAL_SIRE, "父な<space=-7>め"},
    {RacerClassEnum::FETUS, "チビな<space=-7>め"},
});
}

std::string ExRacerClassEnum::Name(RacerClassEnum racerClass) { return kNames[racerClass].label; }
