/*
 * Gives each running total its Japanese label from a table made at compile time, so a new
 * enumerator needs a line there too.
 */
#include "social/OwnerInfoEnum.h"

#include "engine/TableOf.h"

namespace {
constexpr auto kNames = LabelsOf<OwnerInfoEnum>({
    {OwnerInfoEnum::TotalWins, "勝利数"},
    {OwnerInfoEnum::TotalEarnings, "獲得賞金"},
    {OwnerInfoEnum::TotalTopGradeWins, "G1勝利数"},
    {OwnerInfoEnum::TotalBornRacers, "生まれたチビなめの数"},
    {OwnerInfoEnum::TotalGrownRacers, "育てたレースなめの数"},
    {OwnerInfoEnum::TotalHallOfFames, "殿堂入りしたレースなめの数"},
});
}

std::string ExOwnerInfoEnum::Name(OwnerInfoEnum info) { return kNames[info].label; }
