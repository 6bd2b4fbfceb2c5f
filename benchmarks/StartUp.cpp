#include <benchmark/benchmark.h>

#include <filesystem>

#include "engine/Files.h"
#include "engine/draw/Display.h"

namespace {
const std::string kAssets = Files::AssetsPath();  // before other benchmarks bring their own
}

// From the App to the first frame in which the title stands.
static void StartUp(benchmark::State& state)
{
    const std::string folder = std::filesystem::temp_directory_path().string() + "/bench-start";
    std::filesystem::remove_all(folder);  // a player who has never played
    Files::MakeFolder(folder);
    Files::UseFolders(folder, folder, kAssets);
    for (auto _ : state) {
        App app;
        Display& display = app.service<Display>();
        display.SetMeadow(Sprite("worlds/meadow"));
        app.stage().Load("Boot");
        for (int i = 0; i < 600 && !app.stage().Find("GameStartButton"); ++i) app.Tick(1.0 / 60);
        app.Tick(1.0 / 60);
        benchmark::DoNotOptimize(display.frame().Pixels());
    }
}
BENCHMARK(StartUp)->Unit(benchmark::kMillisecond);
