#pragma once

#include <string>

// The running totals of an owner's record.
enum class OwnerInfoEnum {
    TotalWins,
    TotalEarnings,
    TotalTopGradeWins,
    TotalBornRacers,
    TotalGrownRacers,
    TotalHallOfFames,
};

namespace ExOwnerInfoEnum {
std::string Name(OwnerInfoEnum info);
}
