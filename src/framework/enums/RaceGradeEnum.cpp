/*
 * Gives a race grade its label and text colour from one table row. The colours are copied from
 * GameColor, so change them there.
 */
#include "framework/enums/RaceGradeEnum.h"

#include "engine/TableOf.h"
#include "framework/enums/GameColor.h"

namespace {
struct Grade { RaceGradeEnum key; const char* label; Color color; };
// A race without a grade uses Brown, the same tone as normal text.
constexpr auto kGrades = TableOf<Grade>({
    {RaceGradeEnum::None, "なし", GameColor::Brown},
    {RaceGradeEnum::G1, "G1", GameColor::RaceG1Color},
    {RaceGradeEnum::G2, "G2", GameColor::RaceG2Color},
    {RaceGradeEnum::G3, "G3", GameColor::RaceG3Color},
});
}

std::string ExRaceGradeEnum::Name(RaceGradeEnum grade) { return kGrades[grade].label; }
Color ExRaceGradeEnum::TextColor(RaceGradeEnum grade) { return kGrades[grade].color; }
