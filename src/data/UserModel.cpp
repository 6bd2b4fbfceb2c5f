/*
 * Gives access to the owner's game time and action points, and derives the labels of the player's
 * cohort. The cohort functions need a loaded owner, whereas the others cope without one.
 */
#include "data/UserModel.h"

#include "data/ServerTime.h"
#include "framework/text/Format.h"

template std::shared_ptr<UserModel> CacheManager::GetClass();

int UserModel::ElapsedGameTime()
{
    const auto owner = Player();
    return owner ? owner->ElapsedGameTime() : 0;
}

void UserModel::UpdateActionPoint(int newActionPoint)
{
    // The points and the UTC time of their change are set together, so that they stay consistent.
    if (const auto owner = Player())
        owner->UpdateField({{"ap", newActionPoint}, {"apt", ServerTime::UtcNow().Text("yyyy-MM-dd HH:mm:ss")}});
}

std::string UserModel::GetCohortValueYear()
{
    constexpr struct { int lastYear; const char* label; } kBands[] = {
        {1, "1 年"},       {3, "2-3 年"},     {10, "4-10 年"},    {20, "11-20 年"},
        {50, "21-50 年"}, {100, "51-100 年"}, {200, "101-200 年"},
    };
    for (const auto& [lastYear, label] : kBands)
        if (Player()->InGameYear() < lastYear) return label;
    return "200- 年";
}

std::string UserModel::GetCohortValueFacility()
{
    constexpr const char* kSizes[] = {"小", "中", "大", "巨大"};
    // Both ids start at 1: grassland 2 and stable 3 give 1 * 4 + 2 = 6, which splits again into
    // sizes 1 (中) and 2 (大).
    const int index = (Player()->GrasslandId() - 1) * 4 + Player()->StableId() - 1;
    if (index < 0 || index > 15) return "不明 " + std::to_string(index);
    return Format("牧場({0})-合宿所({1})", {kSizes[index / 4], kSizes[index % 4]});
}
