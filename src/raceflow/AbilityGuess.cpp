#include "raceflow/AbilityGuess.h"

#include <algorithm>

#include "data/UserHoldRaceModel.h"
#include "framework/ExCollection.h"
#include "race/sim/GameRacerModel.h"

// What each has of an ability today, as the odds see it, too.
namespace {
float AtForm(const GameRacerEntity& racer, int ability) { return static_cast<float>(ability) * racer.RateByForm(); }

// Too heavy, or on a wrong distance, a slug is slow.
float Speed(const Row<GameRacerEntity>& racer)
{
    const auto race = UserHoldRaceModel::Get()->First();
    const auto card = race ? race->MasterRaceCard() : nullptr;
    const int lost = std::max(racer->Overweight(), 0) + (card ? racer->GetDistanceAdjustment(*card) : 0);
    return AtForm(*racer, racer->Speed()) - static_cast<float>(lost);
}

// Too light, it tires.
float Stamina(const Row<GameRacerEntity>& racer)
{
    return AtForm(*racer, racer->Stamina()) + static_cast<float>(std::min(racer->Overweight(), 0));
}

float Spirit(const Row<GameRacerEntity>& racer) { return AtForm(*racer, racer->Spirit()); }
float Acceleration(const Row<GameRacerEntity>& racer) { return AtForm(*racer, racer->Accleration()); }

std::string CalcGuess(float (*ability)(const Row<GameRacerEntity>&), int racerId)
{
    const auto ranking = ExCollection::OrderByDescending(GameRacerModel::Get()->FindAll(), ability);
    constexpr const char* kMarks[] = {"◎", "○", "▲", "△", "×"};
    const auto place = std::ranges::find(ranking, racerId, [](const auto& racer) { return racer->Id(); }) - ranking.begin();
    return place < std::ssize(kMarks) ? kMarks[place] : "－";
}
}

std::vector<std::string> AbilityGuess(const GameRacerEntity& racer)
{
    return {CalcGuess(Speed, racer.Id()), CalcGuess(Stamina, racer.Id()), CalcGuess(Spirit, racer.Id()),
            CalcGuess(Acceleration, racer.Id())};
}
