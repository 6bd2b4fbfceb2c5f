/*
 * Measures MasterTables::Load on an enlarged set of tables. LargeDocument multiplies the rows of
 * the assets, Apply stores them once, and the loop then loads them again and again.
 */
#include "store/master/MasterTables.h"

#include <benchmark/benchmark.h>

#include "engine/Files.h"
#include "engine/Json.h"

namespace {
constexpr std::size_t kBytes = 5'000'000;

// The game's master data, with all rows repeated until the document has about kBytes.
ValueMap LargeDocument()
{
    std::vector<std::pair<std::string, Value>> tables;
    std::size_t bytes = 0;
    for (const auto& table : MasterTables::All()) {
        tables.emplace_back(table.key, *Json::Read(Files::ReadText(Files::AssetsPath() + "/master/" + table.key + ".json")));
        bytes += Json::Write(tables.back().second).size();
    }

    ValueMap document;
    for (const auto& [key, rows] : tables) {
        ValueList all;
        // Rounds up by one copy: with 2,000,000 bytes of tables, 5,000,000 / 2,000,000 = 2, so
        // copies 0, 1 and 2 make 6,000,000.
        for (std::size_t copy = 0; copy <= kBytes / bytes; ++copy) {
            for (const Value& row : *rows.List()) {
                ValueMap values = *row.Map();
                // Keeps ids apart between copies as long as the original ones are below 1,000,000:
                // id 7 becomes 2,000,007 in copy 2.
                values.Set("id", *values["id"].As<std::int64_t>() + static_cast<std::int64_t>(copy) * 1'000'000);
                all.push_back(std::move(values));
            }
        }
        document.Set(key, std::move(all));
    }
    return document;
}

// What the title loads when the server has nothing new: 41 encrypted files.
void LoadMasterTables(benchmark::State& state)
{
    const std::string home = "/tmp/LoadMasterTables";
    // Must come before Apply, so that the enlarged tables land in the folder deleted below.
    Files::UseFolders(home, home + "/cache", Files::AssetsPath());
    MasterTables::Apply(LargeDocument());
    for (auto _ : state) MasterTables::Load();
    Files::DeleteFolder(home);
}
BENCHMARK(LoadMasterTables)->Unit(benchmark::kMillisecond);
}
