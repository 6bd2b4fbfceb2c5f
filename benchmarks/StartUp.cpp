/*
 * Runs the real start of the game against a local server and measures the time until the start
 * button can be tapped. Each round begins with an empty data folder, loads the Boot stage and then
 * ticks and shows frames at the pace of a 60 Hz screen until CanBegin agrees or ten seconds have
 * passed.
 */
#include <SDL_hints.h>
#include <benchmark/benchmark.h>

#include <thread>

#include "OwnFolder.h"
#include "engine/Input.h"
#include "engine/draw/Window.h"
#include "engine/ui/EventSystem.h"
#include "engine/ui/Screen.h"
#include "net/LocalServer.h"
#include "ui/FadeManager.h"

namespace {
using Clock = std::chrono::steady_clock;
constexpr auto kFrame = std::chrono::nanoseconds(1'000'000'000 / 60), kPatience = std::chrono::nanoseconds(10'000'000'000);

bool CanBegin()
{
    const auto button = App::Current().stage().Find("GameStartButton");
    if (!button || !EventSystem::LetsTouchesPass() || FadeManager::IsFading().Value()) return false;
    // Existing is not enough: the touch must land on the button or on something inside it, not on
    // an object that covers it.
    const auto hit = Screen::Hit(Screen::MiddleOf(*button));
    return hit && (hit == button || hit->IsBelow(*button));
}
}

// How long a new player waits from the program's start until the title can be tapped, without the opening story.
static void StartUp(benchmark::State& state)
{
    SDL_SetHint(SDL_HINT_VIDEODRIVER, "dummy");
    for (auto _ : state) {
        state.PauseTiming();
        auto folder = std::make_unique<OwnFolder>("start");
        // OwnFolder redirects the assets too. This brings the real ones back and leaves only the
        // player's data empty.
        Files::UseFolders(folder->path, folder->path, folder->assets);
        state.ResumeTiming();
        {
            const LocalServer server;
            App app;
            const auto window = Window::Open("StartUp");
            Display& display = app.service<Display>();
            display.SetMeadow(Sprite("worlds/meadow"));
            app.stage().Load("Boot");
            app.service<Input>().Press({320, 900});

            const auto begin = Clock::now();
            for (auto last = begin; !CanBegin();) {
                const auto now = Clock::now();
                if (now - begin > kPatience) {
                    state.SkipWithError("never comes to the title");
                    break;
                }
                window->TakeEvents();
                // exchange returns the previous frame's time and stores this one, so Tick gets the
                // time really passed.
                app.Tick(std::chrono::duration<double>(now - std::exchange(last, now)).count());
                window->Show(display);
                std::this_thread::sleep_for(now + kFrame - Clock::now());
            }
            // Pauses inside the block, so that closing the app, the window and the server is not
            // counted.
            state.PauseTiming();
        }
        folder.reset();
        state.ResumeTiming();
    }
}
BENCHMARK(StartUp)->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(1)->Repetitions(3);
