/*
 * Translates between achievements and their ids, both ways through one table. GetId indexes it by
 * the enum value, while GetType searches the rows for the text, so an id changed here changes both
 * directions together.
 */
#include "framework/enums/AchievementEnums.h"

#include "engine/TableOf.h"

namespace {
// The number in an id is the value of its member: UseDrug is 3 and has "slug-achievement03". Each
// id must stay unique, since the search stops at the first match.
constexpr auto kIds = LabelsOf<AchievementEnum>({
    {AchievementEnum::None, ""},
    {AchievementEnum::ExtendColossalGrassland, "slug-achievement01"},
    {AchievementEnum::ExtendColossalStable, "slug-achievement02"},
    {AchievementEnum::UseDrug, "slug-achievement03"},
    {AchievementEnum::MakeNameAllHomeTown, "slug-achievement04"},
    {AchievementEnum::MakeNameAllColor, "slug-achievement05"},
    {AchievementEnum::RequestAllJockeyRide, "slug-achievement06"},
    {AchievementEnum::Rest1MonthHundredTimes, "slug-achievement07"},
    {AchievementEnum::Rest2MonthsHundredTimes, "slug-achievement08"},
    {AchievementEnum::TakeHotSpringHundredTimes, "slug-achievement09"},
    {AchievementEnum::TrainingThousandTimes, "slug-achievement10"},
    {AchievementEnum::WinRaceByNoviceThousandTimes, "slug-achievement11"},
    {AchievementEnum::Win1TrillionGold, "slug-achievement12"},
});
}

std::string ExAchievementEnum::GetId(AchievementEnum achievement) { return kIds[achievement].label; }

AchievementEnum ExAchievementEnum::GetType(std::string_view id)
{
    for (const auto& row : kIds)
        if (row.label == id) return row.key;
    // An unknown id is no error but gives None, so callers must check for it before they act on
    // the result.
    return AchievementEnum::None;
}
