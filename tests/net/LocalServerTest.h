#pragma once

#include <chrono>
#include <source_location>
#include <thread>

#include "engine/Files.h"
#include "net/GameException.h"
#include "net/LocalServer.h"
#include "support/GameTest.h"

// Asks the server that comes with the game. It answers in its own time, so these tests wait for it.
struct LocalServerTest : GameTest {
    LocalServerTest()
    {
        app.Use<Http>(Http::MakeDefault());
        app.Use<Workers>(Workers::MakeDefault());
    }

    // The answer; without one, the test ends.
    template <class T>
    T Ask(Stream<T> call, std::source_location where = std::source_location::current())
    {
        std::optional<T> answer;
        std::string why;
        bool isOver = false;
        call.Subscribe(
            player, [&](const T& value) { answer = value; },
            [&](std::exception_ptr error) {
                try {
                    isOver = true;
                    std::rethrow_exception(error);
                } catch (const GameException& refusal) {
                    why = NameOf(refusal.resultCode);
                } catch (const std::exception& failure) {
                    why = failure.what();
                }
            },
            [&] { isOver = true; });
        for (int frame = 0; frame < 10'000 && !isOver; ++frame) {
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
            app.Tick(0.001);
        }
        if (!answer) throw std::runtime_error("line " + std::to_string(where.line()) + ": " + why);
        return *answer;
    }

    // Plays on, and gives the server its time.
    void WaitFor(const std::function<bool()>& condition)
    {
        for (int frame = 0; frame < 20'000; ++frame) {
            if (condition()) return;
            std::this_thread::sleep_for(std::chrono::microseconds(500));
            Play(1 / 60.0);
        }
        throw std::runtime_error("waited in vain");
    }
    void TapWhenThere(const std::string& what)
    {
        WaitFor([&] { return Sees(what); });
        Tap(what);
    }

    bool hasLuck = LuckIsTheSameAtEveryRun();
    LocalServer localServer;
    Handle<Object> player = Object::Make("player");

private:
    static bool LuckIsTheSameAtEveryRun()
    {
        Files::Append(Files::PersistentDataPath() + "/settings", "DiceSeed=2\n");
        return true;
    }
};
