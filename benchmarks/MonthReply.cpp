#include <benchmark/benchmark.h>

#include "OwnFolder.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacerModel.h"
#include "engine/Json.h"

namespace {
// Rows as the server sends them.
template <class Entity>
ValueList Rows(int count, const ValueMap& sample)
{
    ValueList rows;
    for (int id = 1; id <= count; ++id) {
        const auto row = NewRow<Entity>();
        row->UpdateField(sample);
        row->UpdateField({{"id", id}});
        rows.push_back(row->StoredFields());
    }
    return rows;
}
}

// The reply to a month's advance, from its text until 300 slugs and 1,000 race records are safe on the disk.
static void MonthReply(benchmark::State& state)
{
    const OwnFolder folder("MonthReply");
    const ValueMap racer{{"n", "ナメハシリクイーン"}, {"sirn", "ナメハシリ"}, {"brmn", "どればるとクイーン"}, {"sp", 180}, {"iw", 450}};
    const ValueMap record{{"uc", "a8f0c4d2e6"}, {"uri", 123}, {"igt", 240}, {"rt", 95432.125}, {"m", 0.75}};
    const std::string text = Json::Write(
        ValueMap{{"ur", Rows<UserRacerEntity>(300, racer)}, {"urr", Rows<UserRaceRecordEntity>(1000, record)}});
    for (auto _ : state) {
        const auto reply = Json::Read(text)->Map();
        UserRacerModel::Get()->UpdateAndSave((*reply)["ur"]);
        UserRaceRecordModel::Get()->UpdateAndSave((*reply)["urr"]);
    }
    CacheManager::ClearAllCacheClass();
}
BENCHMARK(MonthReply)->Unit(benchmark::kMillisecond);
