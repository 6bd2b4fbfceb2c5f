#pragma once

#include <utility>

// Sets a function pointer that a lower room declares to a function of a higher room, before `main` runs:
//     const Fills kReport{GameUserAchievementModel::ReportAchievement, SocialManager::ReportAchievement};
struct Fills {
    template <class Need, class Thing>
    Fills(Need& need, Thing&& thing)
    {
        need = std::forward<Thing>(thing);
    }
};
