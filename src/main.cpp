#include <chrono>
#include <ctime>
#include <thread>

#include "engine/Log.h"
#include "engine/device/Device.h"
#include "engine/draw/Window.h"
#include "engine/sound/Loudspeaker.h"
#include "net/LocalServer.h"

namespace {
constexpr auto kFrame = std::chrono::nanoseconds(1'000'000'000 / 60);

// Goes on while the computer sleeps: what ripens in an hour must not wait for the player.
std::chrono::nanoseconds Now()
{
    timespec now{};
    clock_gettime(CLOCK_BOOTTIME, &now);
    return std::chrono::seconds(now.tv_sec) + std::chrono::nanoseconds(now.tv_nsec);
}

int ZoneMinutes(DateTime universal)
{
    const auto moment = static_cast<std::time_t>(universal.UnixSeconds());
    std::tm local{};
    localtime_r(&moment, &local);
    return static_cast<int>(local.tm_gmtoff / 60);
}

App::Clock DeviceClock()
{
    const auto now = std::chrono::system_clock::now().time_since_epoch();
    return {DateTime::FromUnixMilliseconds(std::chrono::duration_cast<std::chrono::milliseconds>(now).count()), ZoneMinutes};
}
}

int main()
{
    std::unique_ptr<LocalServer> server;
    try {
        server = LocalServer::StartIfNeeded();
    } catch (const std::exception& error) {
        Log::Error(error.what());
        return 1;
    }

    App app(DeviceClock());
    const auto window = Window::Open("どればると");
    if (!window) return 1;

    app.Use<Device>(std::make_unique<Desktop>());
    app.Use<Loudspeaker>(Loudspeaker::Open());
    Display& display = app.service<Display>();
    display.SetMeadow(Sprite("worlds/meadow"));
    app.stage().Load("Boot");

    for (auto last = Now(); !app.HasQuit();) {
        window->TakeEvents();
        const auto now = Now();
        app.Tick(std::chrono::duration<double>(now - std::exchange(last, now)).count());
        window->Show(display);
        std::this_thread::sleep_for(now + kFrame - Now());
    }
}
