/*
 * Measures what a tick costs when nothing changes. Objects, watches and routines are set up once,
 * then only Tick is timed. The first 200 slugs carry both a watch and a routine.
 */
#include <benchmark/benchmark.h>

#include "engine/App.h"
#include "engine/Stream.h"

// A frame in which nothing happens, without drawing: a farm of 2,000 objects, 500 watches and 200 waiting routines.
static void IdleFrame(benchmark::State& state)
{
    class Slug : public Component {};
    App app;
    const auto farm = Object::Make("farm");
    std::vector<Handle<Object>> slugs;
    for (int i = 0; i < 2000; ++i) {
        slugs.push_back(Object::Make(std::to_string(i), farm));
        slugs.back()->Add<Slug>();
    }
    for (int i = 0; i < 500; ++i) {
        const auto slug = slugs[i];
        Watch(&*slug, [slug] { return slug->IsActive(); }).Subscribe(slug, [](bool isActive) {
            benchmark::DoNotOptimize(isActive);
        });
    }
    bool isOver = false;
    for (int i = 0; i < 200; ++i)
        StartRoutine(&*slugs[i], [&isOver, i]() -> Routine {
            // Neither kind ends during the timing: isOver stays false until the loop is over, and
            // ticks of 1e-3 s would need 1e12 frames to reach 1e9 s.
            if (i % 2) co_await Seconds(1e9);
            else co_await Until([&] { return isOver; });
        });

    for (auto _ : state) app.Tick(1e-3);
    isOver = true;
}
BENCHMARK(IdleFrame)->Unit(benchmark::kMicrosecond);
