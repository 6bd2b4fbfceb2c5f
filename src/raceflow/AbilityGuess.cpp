#include "raceflow/AbilityGuess.h"

#include <algorithm>

#include "framework/ExCollection.h"
#include "race/sim/GameRacerModel.h"

namespace {
// As the odds see it: form works on what all have, too.
std::string CalcGuess(int (GameRacerEntity::*ability)() const, int racerId)
{
    constexpr float kCommon = 100;
    const auto ranking = ExCollection::OrderByDescending(GameRacerModel::Get()->FindAll(), [=](const auto& racer) {
        return (static_cast<float>(((*racer).*ability)()) + kCommon) * racer->RateByForm();
    });
    constexpr const char* kMarks[] = {"◎", "○", "▲", "△", "×"};
    const auto place = std::ranges::find(ranking, racerId, [](const auto& racer) { return racer->Id(); }) - ranking.begin();
    return place < std::ssize(kMarks) ? kMarks[place] : "－";
}
}

std::vector<std::string> AbilityGuess(const GameRacerEntity& racer)
{
    return {CalcGuess(&GameRacerEntity::Speed, racer.Id()), CalcGuess(&GameRacerEntity::Stamina, racer.Id()),
            CalcGuess(&GameRacerEntity::Spirit, racer.Id()), CalcGuess(&GameRacerEntity::Accleration, racer.Id())};
}
