#include "race/sim/SimulateRace.h"

#include <benchmark/benchmark.h>

#include "race/sim/GoldenRace.h"

namespace {
// A race of twelve over 1,628 m, with all its steps stored.
void SimulateRace(benchmark::State& state)
{
    const auto field = GoldenRace::Field();
    const RaceCourse course = GoldenRace::Course();
    for (auto _ : state) {
        auto runners = field;
        benchmark::DoNotOptimize(::SimulateRace(runners, course));
    }
}
BENCHMARK(SimulateRace)->Unit(benchmark::kMillisecond);
}
