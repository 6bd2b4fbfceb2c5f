#include <benchmark/benchmark.h>

#include "engine/Files.h"
#include "engine/draw/Display.h"

namespace {
const std::string kAssets = Files::AssetsPath();  // before other benchmarks bring their own
}

// From the App to the first frame that shows the first screen. Bound: 150 ms.
static void StartUp(benchmark::State& state)
{
    Files::UseFolders("", "", kAssets);
    for (auto _ : state) {
        App app;
        Display& display = app.service<Display>();
        display.SetMeadow(Sprite("worlds/meadow"));
        app.stage().Load("Boot");
        for (int i = 0; i < 2; ++i) app.Tick(1.0 / 60);
        benchmark::DoNotOptimize(display.frame().Pixels());
    }
}
BENCHMARK(StartUp)->Unit(benchmark::kMillisecond);
