#include <benchmark/benchmark.h>

#include <algorithm>
#include <chrono>
#include <optional>

#include "../tests/race/scene/RaceDay.h"
#include "OwnFolder.h"
#include "framework/CacheManager.h"

namespace {
constexpr int kFrames = 600, kFramesOfCamera = 100;

// What every race shows over the course.
constexpr auto kCanvas = R"(<canvas>
  <panel style="header-bar" height="88" layout="row" padding="6 8">
    <each of="1 2 3 4 5 6 7 8 9 10 11 12"><image sprite="slug/strip" width="50" height="60"/></each>
  </panel>
  <panel style="panel" x="12" y="992" width="616" height="132">
    <text style="speech" x="24" y="8" width="568" height="116">さぁ、最後の直線！横一杯にひろがったヌメリスターがわずかに先頭</text>
  </panel>
</canvas>)";

// In one after the other the field is seen from inside, outside, the front and afar.
constexpr struct { Vector3 from, to; float fieldOfView; } kCameras[] = {
    {{-4, -21, 8.7f}, {-4, 9, 4.1f}, 40}, {{2, 37, 11.6f}, {-2, 3, 0}, 54}, {{14, -9, 6.6f}, {-3, 8, 2}, 54},
    {{-4, -14, 8.1f}, {-6, 8, 2}, 40},    {{4, 36, 9}, {0, 5, 2}, 44},      {{50, 10, 12}, {0, 9, 1}, 30},
};

double SecondsSince(std::chrono::steady_clock::time_point begin)
{
    return std::chrono::duration<double>(std::chrono::steady_clock::now() - begin).count();
}

// A race in rain, with everything that is seen in it.
struct Race {
    explicit Race(float scale)
    {
        for (const auto& each : std::filesystem::directory_iterator(folder.assets))
            std::filesystem::create_symlink(each.path(), folder.path + "/" + each.path().filename().string());
        Files::Write(folder.path + "/Race.xml", kCanvas);
        app.service<Display>().SetScale(scale);
        day.emplace(504, RacecourseWeatherEnum::Rainy);
        Templates::Load("Race")->Clone();
    }
    ~Race() { CacheManager::ClearAllCacheClass(); }

    void Show(int frame)
    {
        const auto& [from, to, fieldOfView] = kCameras[frame / kFramesOfCamera % std::size(kCameras)];
        day->GoTo(20 + frame / 60.0);
        day->Look(from, to, fieldOfView);
        app.Tick(1 / 60.0);
    }

    const OwnFolder folder{"race"};
    App app;
    std::optional<RaceDay> day;
};

// The frame that only this part of all exceeds: 0 for the slowest.
void RaceFrame(benchmark::State& state, float scale, double part)
{
    Race race(scale);
    race.Show(0);
    for (auto _ : state) {
        std::vector<double> seconds;
        for (int frame = 1; frame <= kFrames; ++frame) {
            const auto begin = std::chrono::steady_clock::now();
            race.Show(frame);
            seconds.push_back(SecondsSince(begin));
        }
        std::ranges::sort(seconds, std::greater());
        state.SetIterationTime(seconds.at(static_cast<std::size_t>(part * kFrames)));
    }
}
BENCHMARK_CAPTURE(RaceFrame, usual, 1, 0.05)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(1);
BENCHMARK_CAPTURE(RaceFrame, usual_fine, 2, 0.05)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(1);
BENCHMARK_CAPTURE(RaceFrame, slowest_fine, 2, 0)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(1);

// Everything is painted in it.
void FirstRaceFrame(benchmark::State& state)
{
    for (auto _ : state) {
        Race race(2);
        const auto begin = std::chrono::steady_clock::now();
        race.Show(0);
        state.SetIterationTime(SecondsSince(begin));
    }
}
BENCHMARK(FirstRaceFrame)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(1);
}
