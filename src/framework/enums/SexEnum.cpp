/*
 * Looks up the mark for a slug's sex in a table with the enum as its key.
 */
#include "framework/enums/SexEnum.h"

#include "engine/TableOf.h"

namespace {
constexpr auto kMarks = LabelsOf<SexEnum>({
    {SexEnum::None, ""},
    {SexEnum::Male, "♂"},
    {SexEnum::Female, "♀"},
    {SexEnum::Neither, "○"},
});
}

std::string ExSexEnum::Name(SexEnum sex) { return kMarks[sex].label; }
