#include <sys/stat.h>

#include <chrono>
#include <csignal>
#include <ctime>
#include <thread>

#include "engine/Files.h"
#include "engine/FolderLock.h"
#include "engine/Log.h"
#include "engine/Templates.h"
#include "engine/Time.h"
#include "engine/device/Device.h"
#include "engine/draw/Window.h"
#include "engine/sound/Loudspeaker.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/AppDefine.h"
#include "framework/GameSettings.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/LocalServer.h"

namespace {
constexpr auto kFrame = std::chrono::nanoseconds(1'000'000'000 / 60);

// Also counts the time while the computer sleeps, as action points refill in real time.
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

DateTime DeviceTime()
{
    const auto now = std::chrono::system_clock::now().time_since_epoch();
    return DateTime::FromUnixMilliseconds(std::chrono::duration_cast<std::chrono::milliseconds>(now).count());
}

// What must exist while the game runs.
struct Farm {
    std::unique_ptr<FolderLock> folder;
    std::unique_ptr<LocalServer> server;
};

// Opens the player's farm. Returns a message for the player if that fails, else an empty text.
std::string Open(Farm& farm)
{
    const struct { const char* trouble; std::function<void()> step; } steps[] = {
        {"ホームフォルダが わかりません。\n環境変数 HOME を 設定してから\nもう一度 ひらいてください。",
         [] { Files::PersistentDataPath(), Files::TemporaryCachePath(); }},
        {"牧場のフォルダに 書きこめません。\n空き容量と 権限を\nたしかめてください。",
         [&] { farm.folder = std::make_unique<FolderLock>(Files::PersistentDataPath()), GameSettings(); }},
        {"ゲームは もう ひらいています。\nこの牧場で あそべるのは\nひとつの ウィンドウだけです。",
         [&] { if (!farm.folder->IsOurs()) throw std::runtime_error("the game is open already"); }},
        {"ゲームの サーバーが 動きません。\nもう一度 ./play で\nひらいてみてください。",
         [&] { farm.server = LocalServer::StartIfNeeded(); }},
    };
    for (const auto& [trouble, step] : steps) {
        try {
            step();
        } catch (const std::exception& error) {
            Log::Error(error.what());
            return trouble;
        }
    }
    return "";
}

// Shows a message and quits. Uses a plain window, as the game's own dialogs need the farm.
void Tell(const std::string& trouble)
{
    const auto window = Templates::Load("Prefabs/UI/Canvas - ErrorWindow")->Clone();
    window->FindDescendant("ErrorMessage")->Get<Text>()->text = trouble;
    ExCustomTrigger::OnClick(window->FindDescendant("OkButton")->Get<Button>(), "").Subscribe(window, [] {
        App::Current().Quit();
    });
}
}

int main()
{
    // Go on if nothing reads our log any more. Not SIG_IGN: a browser that we open would inherit that.
    std::signal(SIGPIPE, [](int) {});
    umask(077);  // other users cannot read the player's files
    Farm farm;
    const std::string trouble = Open(farm);

    App app({DeviceTime(), ZoneMinutes});
    const auto window = Window::Open(AppDefine::productName);
    if (!window) return 1;

    app.Use<Device>(std::make_unique<Desktop>());
    app.Use<Loudspeaker>(Loudspeaker::Open());
    Display& display = app.service<Display>();
    display.SetMeadow(Sprite("worlds/meadow"));
    if (trouble.empty()) app.stage().Load("Boot");
    else Tell(trouble);

    for (auto last = Now(); !app.HasQuit();) {
        window->TakeEvents();
        const auto now = Now();
        app.Tick(std::chrono::duration<double>(now - std::exchange(last, now)).count());
        Time::SetUtcNow(DeviceTime());  // the clock may have been set right
        window->Show(display);
        std::this_thread::sleep_for(now + kFrame - Now());
    }
}
