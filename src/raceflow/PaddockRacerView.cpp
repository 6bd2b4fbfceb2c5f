#include "raceflow/PaddockRacerView.h"

#include "data/UserHoldRaceModel.h"
#include "engine/Random.h"
#include "race/sim/GameRacerEntity.h"
#include "store/master/MasterRaceCardEntity.h"

namespace {
struct Lines { int first, count; };

Lines LinesFor(int popularity, bool isG1)
{
    switch (popularity) {
    case 1: return isG1 ? Lines{31, 5} : Lines{1, 5};
    case 2: return {6, 5};
    case 11: return {11, 5};
    case 12: return {16, 5};
    default: return {21, 10};
    }
}
}

std::string PaddockRacerView::GetCommentatorText(const GameRacerEntity& racer)
{
    const auto card = UserHoldRaceModel::Get()->First()->MasterRaceCard();
    const auto [first, count] = LinesFor(racer.Popularity(), card->RaceGradeType() == RaceGradeEnum::G1);
    return "0" + std::to_string(3070200 + first + Random::Range(0, count));
}
