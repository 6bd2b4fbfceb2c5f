#pragma once

#include <utility>

// How a higher room gives a lower one what it needs, before the game starts:
//     const Fills kReport{GameUserAchievementModel::ReportAchievement, SocialManager::ReportAchievement};
struct Fills {
    template <class Need, class Thing>
    Fills(Need& need, Thing&& thing)
    {
        need = std::forward<Thing>(thing);
    }
};
