/*
 * Looks up finishers of the last race and works out shared places. CalculateRealOrder first checks
 * that the crossing orders have no gap, then walks through them from first to last. It needs the
 * orders and margins of all finishers in the table before it is called.
 */
#include "data/RaceResultModel.h"

#include "framework/DebugTools.h"
#include "framework/ExCollection.h"
#include "framework/text/Format.h"

template std::shared_ptr<RaceResultModel> CacheManager::GetClass();

namespace {
int OrderOf(const Row<RaceResultEntity>& finisher) { return finisher->Order(); }

void ShowMissing(int order)
{
    constexpr const char* kMessage = "RaceResultModel FindAll Count: {0}\nraceResultがない: i = {1}";
    // The window function may be unset; then nothing is shown.
    if (DebugManager::CreateErrorWindow)
        DebugManager::CreateErrorWindow(Format(kMessage, {RaceResultModel::Count(), order}));
}
}

Row<RaceResultEntity> RaceResultModel::FindPlayer() const
{
    return FindWhere([](const auto& finisher) { return finisher.RacerType() == RaceRacerTypeEnum::PLAYER; });
}

Row<RaceResultEntity> RaceResultModel::FindByOrder(int order) const
{
    return FindWhere([=](const auto& finisher) { return finisher.Order() == order; });
}

std::vector<Row<RaceResultEntity>> RaceResultModel::FindTop(int number) const
{
    auto finishers = ExCollection::OrderBy(FindAll(), OrderOf);
    // A number above the count gives all finishers, and a negative one gives none.
    if (number < static_cast<int>(finishers.size())) finishers.resize(static_cast<std::size_t>(std::max(number, 0)));
    return finishers;
}

const std::vector<Row<RaceResultEntity>>& RaceResultModel::FindAllByOrder()
{
    return _entityList = ExCollection::OrderBy(_entityList, OrderOf);
}

void RaceResultModel::CalculateRealOrder()
{
    // At least one round is made, so an empty table is reported as missing place 1. Finding each
    // place from 1 to Count also rules out duplicates.
    for (int order = 1; order <= std::max(Count(), 1); ++order)
        if (!FindByOrder(order)) return ShowMissing(order);

    int realOrder = 1;
    for (const auto& finisher : FindTop(Count())) {
        // A margin of 0 means arriving together with the one before, so the place is kept. Margins
        // 0, 1.5, 0, 2 give the places 1, 2, 2, 4.
        if (finisher->GoaledMargin() > 0) realOrder = finisher->Order();
        finisher->SetRealOrder(realOrder);
    }
}
