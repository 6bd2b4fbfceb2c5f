/*
 * Measures sorting a player's slugs and building all the texts of their list. The master tables
 * are read from the assets first, then HavePlayer fills the user models with made-up rows. The
 * timed loop fetches and sorts the slugs anew in each round and calls Describe for each, so the
 * cost of lookups behind the texts counts as well.
 */
#include <benchmark/benchmark.h>

#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacerModel.h"
#include "engine/Files.h"
#include "engine/Json.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterHometownModel.h"
#include "store/master/MasterItemModel.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterRacerDistanceModel.h"

namespace {
template <class Model>
void HaveMaster(const std::string& key)
{
    Model::Get()->UpdateAndAdd(*Json::Read(Files::ReadText(Files::AssetsPath() + "/master/" + key + ".json")));
}

void HavePlayer(int racers, int records)
{
    UserModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"egt", 240}});
    // Multiplying by 7919 shuffles the names against the ids, so that sorting has work to do. 7919
    // and 300 have no common factor, so 300 slugs get 300 different numbers: id 1 gets 119, id 2
    // gets 238.
    for (int id = 1; id <= racers; ++id)
        UserRacerModel::Get()->InitializeField(
            ValueMap{{"id", id}, {"n", "ナメハシリ" + std::to_string(id * 7919 % racers)}, {"cli", 1 + id % 6},
                     {"hi", 1 + id % 8}, {"bgt", 150 + id % 60}, {"sp", id % 256}, {"di", 1}, {"fi", 1 + id % 3}});
    const auto& raceCards = MasterRaceCardModel::Get()->FindAll();
    for (int id = 1; id <= records; ++id) {
        // The race cards must be loaded before this runs, since the remainder needs a size above
        // 0.
        const int raceCardId = raceCards.at(id % raceCards.size())->Id();
        // Spreads the records evenly: with 10,000 for 300 slugs, each slug has 33 or 34. Record 1
        // belongs to slug 120.
        UserRaceRecordModel::Get()->InitializeField(
            ValueMap{{"id", id}, {"uri", 1 + id * 7919 % racers}, {"rci", raceCardId}, {"ro", 1 + id % 12}});
    }
}

// All texts that a list shows for one slug.
std::string Describe(const UserRacerEntity& racer)
{
    return racer.Name() + racer.ClassName() + racer.AgeToString() + racer.HomeTownToString() + racer.SpeedRankText() +
           racer.StaminaRankText() + racer.AccelerationRankText() + racer.SpiritRankText() +
           std::to_string(racer.DistanceMin()) + std::to_string(racer.DistanceMax()) + racer.WeightString(false, 0) +
           racer.GetExhaustionString(false, 0) + racer.SireNameText() + racer.BroodmareNameText() +
           racer.BattleCountToString() + racer.CountWinToString() + racer.CountLoseToString() +
           BaseCalculation::MoneyText(racer.Sum_Money(), true, true);
}
}

// The list of the slugs in training, for a player with 300 of them and 10,000 races behind them.
static void Roster(benchmark::State& state)
{
    HaveMaster<MasterHometownModel>("hometowns");
    HaveMaster<MasterItemModel>("items");
    HaveMaster<MasterRaceCardModel>("race_cards");
    HaveMaster<MasterRacerDistanceModel>("racer_distances");
    HavePlayer(300, 10'000);
    for (auto _ : state)
        for (const auto& racer :
             UserRacerModel::FindAllSortBy(UserRacerModel::Get()->FindAllRacer(), SireSlugSortEnum::OrderName))
            benchmark::DoNotOptimize(Describe(*racer));
    // The models are reached through Get() and outlive this function, so their rows must not stay
    // for the next benchmark.
    CacheManager::ClearAllCacheClass();
}
BENCHMARK(Roster)->Unit(benchmark::kMillisecond);
