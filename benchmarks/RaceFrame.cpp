/*
 * Measures single frames of a complete race scene, from setting the time and camera to the end of
 * the tick. Race builds the scene, and Show puts it at the moment that belongs to a frame number
 * and draws it. RaceFrame times 600 frames one by one and reports one of them, chosen by rank,
 * while FirstRaceFrame times the very first frame of a new scene. Both hand their own clock
 * readings to the library, so building the scene is not counted.
 */
#include <benchmark/benchmark.h>

#include <algorithm>
#include <chrono>
#include <optional>

#include "data/UserHoldRaceModel.h"
#include "framework/CacheManager.h"
#include "framework/state/GameDataManager.h"
#include "race/presentation/RaceCommentaryWindowPresenter.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/scene/RaceDay.h"
#include "store/master/MasterRaceCardModel.h"

namespace {
constexpr int kFrames = 600, kFramesOfCamera = 100, kCourse = 504;

// Used one after the other: views of the field from the inside, the outside, the front, and from afar.
constexpr struct { Vector3 from, to; float fieldOfView; } kCameras[] = {
    {{12, -17, 11}, {-5, 4, 1}, 48}, {{12, 27, 12}, {-6, 4, 1}, 46},   {{16, -14, 11}, {0, 4, 0}, 50},
    {{14, 26, 11}, {0, 4, 0}, 50},   {{-3, -30, 18}, {-6.5f, 0, 3}, 50}, {{50, 10, 12}, {0, 9, 1}, 30},
};

double SecondsSince(std::chrono::steady_clock::time_point begin)
{
    return std::chrono::duration<double>(std::chrono::steady_clock::now() - begin).count();
}

// A race in rain, with everything that is seen in it.
struct Race {
    explicit Race(float scale)
    {
        app.service<Display>().SetScale(scale);
        day.emplace(kCourse, RacecourseWeatherEnum::Rainy);
        day->course->isCheering = true;
        MasterRaceCardModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"racecourseId", kCourse}});
        UserHoldRaceModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"tsi", R"({"rc4": 1})"}});
        RaceStateProcessor::Initialize();
        Templates::Load("Prefabs/ForRaceScene/RaceUI/Hud")->Clone();
        RaceStateProcessor::ChangeState(RaceStateEnum::Started);
        const auto commentary = app.stage().FindComponent<RaceCommentaryWindowPresenter>();
        for (int i = 0; i < 9; ++i) commentary->AddComment("横一杯にひろがった 先頭はわずかにヌメリスター", 1, 1);
    }
    ~Race() { CacheManager::ClearAllCacheClass(); }

    void Show(int frame)
    {
        // Each camera stays for 100 frames: frame 250 uses camera 2, and frame 600 is back at
        // camera 0. Meanwhile the race runs from second 20 to second 30.
        const auto& [from, to, fieldOfView] = kCameras[frame / kFramesOfCamera % std::size(kCameras)];
        day->GoTo(20 + frame / 60.0);
        day->Look(from, to, fieldOfView);
        GameDataManager::Instance()->_realTimeRankingList = RaceUtils::GetRannkingList();
        app.Tick(1 / 60.0);
    }

    App app;
    // Optional, so that the constructor can build it after the app exists and the scale is set.
    // Being declared last, it is also destroyed before the app.
    std::optional<RaceDay> day;
};

// Reports the frame time that only this `part` of all frames exceeds; 0 reports the slowest frame.
void RaceFrame(benchmark::State& state, float scale, double part)
{
    Race race(scale);
    // Draws once outside the timing, because the first frame is far slower and has its own
    // benchmark.
    race.Show(0);
    for (auto _ : state) {
        std::vector<double> seconds;
        for (int frame = 1; frame <= kFrames; ++frame) {
            const auto begin = std::chrono::steady_clock::now();
            race.Show(frame);
            seconds.push_back(SecondsSince(begin));
        }
        std::ranges::sort(seconds, std::greater());
        // The slowest come first, so 0.05 picks index 30, which only 30 of the 600 frames exceed.
        // `part` must stay below 1, or at() throws.
        state.SetIterationTime(seconds.at(static_cast<std::size_t>(part * kFrames)));
    }
}
// One iteration is a full pass of 600 frames but reports the time of just one. Without the fixed
// count, the library would repeat passes until those small times add up to its minimum.
BENCHMARK_CAPTURE(RaceFrame, usual, 1, 0.05)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(1);
BENCHMARK_CAPTURE(RaceFrame, usual_fine, 2, 0.05)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(1);
BENCHMARK_CAPTURE(RaceFrame, slowest_fine, 2, 0)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(1);

// The first frame takes longest, because everything has to be painted.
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
