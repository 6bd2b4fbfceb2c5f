/*
 * Gives a test a local server and a player, and lets it write asynchronous calls as if they
 * returned their reply. Ask subscribes to a call and ticks the app until it is over; WaitFor does
 * the same for a condition, such as a text on the screen. Both move the game's time themselves, so
 * nothing happens in the game between two of their steps.
 */
#pragma once

#include <cstdlib>
#include <source_location>

#include "engine/Files.h"
#include "net/GameException.h"
#include "net/LocalServer.h"
#include "net/NetworkManager.h"
#include "support/AskServer.h"
#include "support/GameTest.h"

// For tests with the local game server.
struct LocalServerTest : GameTest {
    // An environment variable, to play longer or with another random seed.
    static int Setting(const char* name, int otherwise)
    {
        const char* const value = std::getenv(name);
        return value ? std::atoi(value) : otherwise;
    }

    LocalServerTest() { app.Use<Http>(std::make_unique<FakeHttp>(AskServer)); }

    // Waits for the reply and returns it. Throws if the call fails.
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
                    // Set before the rethrow, which leaves this block at once.
                    isOver = true;
                    std::rethrow_exception(error);
                } catch (const GameException& refusal) {
                    why = NameOf(refusal.resultCode);
                } catch (const std::exception& failure) {
                    why = failure.what();
                }
            },
            [&] { isOver = true; });
        for (int frame = 0; frame < 100 && !isOver; ++frame) app.Tick(0.001);
        // After 100 short ticks, one as long as the timeout lets a call that is still pending run
        // into it.
        if (!isOver) app.Tick(NetworkManager::TimeOut);
        // A call that ends without a value fails here too, with an empty reason. The line is that
        // of the test, because the default argument is evaluated at the call.
        if (!answer) throw std::runtime_error("line " + std::to_string(where.line()) + ": " + why);
        return *answer;
    }

    void WaitFor(const std::function<bool()>& condition)
    {
        for (int frame = 0; frame < 20'000; ++frame) {
            if (condition()) return;
            Play(1 / 60.0);
        }
        throw std::runtime_error("waited in vain");
    }
    void TapWhenThere(const std::string& what)
    {
        WaitFor([&] { return Sees(what); });
        Tap(what);
    }

    // Must stay above localServer: members are initialised in this order, and the settings have to
    // be written before the server is made.
    bool isRepeatable = LuckAndTimeAreTheSameAtEveryRun();
    LocalServer localServer;
    Handle<Object> player = Object::Make("player");

private:
    static bool LuckAndTimeAreTheSameAtEveryRun()
    {
        Files::Append(Files::PersistentDataPath() + "/settings",
                      "Clock=file\nDiceSeed=" + std::to_string(Setting("DICE_SEED", 2)) + "\n");
        return true;
    }
};
