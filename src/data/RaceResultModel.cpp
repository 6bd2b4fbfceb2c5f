#include "data/RaceResultModel.h"

#include "framework/DebugTools.h"
#include "framework/ExCollection.h"
#include "framework/Format.h"
#include "race/sim/RealOrder.h"

namespace {
constexpr int kFieldSize = 12;

int OrderOf(const Row<RaceResultEntity>& finisher) { return finisher->Order(); }

void ShowMissing(int order)
{
    constexpr const char* kMessage = "RaceResultModel FindAll Count: {0}\nraceResultがない: i = {1}";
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
    if (number < static_cast<int>(finishers.size())) finishers.resize(static_cast<std::size_t>(std::max(number, 0)));
    return finishers;
}

const std::vector<Row<RaceResultEntity>>& RaceResultModel::FindAllByOrder()
{
    return _entityList = ExCollection::OrderBy(_entityList, OrderOf);
}

void RaceResultModel::CalculateRealOrder()
{
    std::vector<Row<RaceResultEntity>> finishers(kFieldSize);
    std::vector<float> margins(kFieldSize);
    for (int order = kFieldSize; order >= 1; --order) {
        const auto finisher = FindByOrder(order);
        if (!finisher) return ShowMissing(order);
        finishers[order - 1] = finisher;
        margins[order - 1] = finisher->GoaledMargin();
    }
    const auto realOrder = ::CalculateRealOrder(margins);
    for (std::size_t i = 0; i < finishers.size(); ++i) finishers[i]->SetRealOrder(realOrder[i]);
}
