/*
 * Checks what the device services answer and record, which addresses a desktop opens, how it
 * starts a browser, and how long a toast stays. Each test makes its own App before it asks for a
 * service. The browser test puts a small script in place of the real opener and reads back what
 * the script saw of its own process.
 */
#include "engine/device/Device.h"

#include <gmock/gmock.h>
#include <sys/stat.h>
#include <unistd.h>

#include <chrono>
#include <cstdlib>
#include <filesystem>
#include <sstream>
#include <thread>

#include "engine/Files.h"
#include "engine/device/GameServices.h"
#include "engine/device/Reports.h"
#include "engine/device/Toast.h"

TEST(Device, SaysWhatItCannotDoAndKeepsTheCalls)
{
    App app;
    // Starts as true, so that false can only come from the callback, which must run inside the
    // call.
    bool hasReported = true;
    GameServices::Get().Report("first_win", [&](bool hasSucceeded) { hasReported = hasSucceeded; });
    EXPECT_FALSE(hasReported);
    EXPECT_FALSE(Device::Get().OpenAddress("https://example.com"));
    OfferWall::Get().Report("なめ", "G1", 1);
    EXPECT_THAT(DeviceCalls::Get().all, testing::ElementsAre("game services: report first_win", "open https://example.com",
                                                             "offer wall event なめ G1 1"));
}

TEST(Device, ADesktopOpensOnlyPages)
{
    App app;
    app.Use<Device>(std::make_unique<Desktop>());
    // A path would open a local file, and a leading dash would be read as an option of the opener.
    for (const char* address : {"file:///etc/passwd", "--help", "/usr/bin/true", ""})
        EXPECT_FALSE(Device::Get().OpenAddress(address)) << address;
}

TEST(Device, ABrowserOutlivesAGameThatEndsByCtrlCAndSavesFilesAsEver)
{
    App app;
    // Beside this test, as some computers forbid programs in /tmp.
    const auto here = std::filesystem::read_symlink("/proc/self/exe").parent_path();
    // The process number keeps test runs at the same time out of each other's folder.
    const std::string folder = here / ("browser-" + std::to_string(::getpid()));
    const std::string browser = folder + "/xdg-open", facts = folder + "/facts", path = std::getenv("PATH");
    Files::MakeFolder(folder);
    ::setenv("PATH", folder.c_str(), 1);
    EXPECT_FALSE(Desktop().OpenAddress("https://example.com")) << "there is no browser yet";
    // Field 6 of the stat file is the session of the script. It writes that and its umask into
    // facts, beside itself.
    Files::Write(browser, "#!/bin/sh\necho $(cut -d ' ' -f 6 /proc/$$/stat) $(umask) > \"${0%/*}/facts\"\n");
    std::filesystem::permissions(browser, std::filesystem::perms::owner_all);
    ::setenv("PATH", (folder + ":" + path).c_str(), 1);
    // The strict mask holds only during the start. The browser must get the usual one back, or its
    // files would be closed to others.
    const mode_t usual = ::umask(077);  // as the game does
    EXPECT_TRUE(Desktop().OpenAddress("https://example.com"));
    ::umask(usual);
    ::setenv("PATH", path.c_str(), 1);
    // The script runs on its own, so this waits for its file, at most about 5 seconds.
    for (int i = 0; i < 1000 && Files::ReadText(facts).empty(); ++i)
        std::this_thread::sleep_for(std::chrono::milliseconds(5));
    pid_t session = 0;
    mode_t mask = 0;
    std::istringstream(Files::ReadText(facts)) >> session >> std::oct >> mask;
    // Ctrl+C reaches only processes of the terminal's session. 0 would mean that nothing could be
    // read.
    EXPECT_THAT(session, testing::AllOf(testing::Ne(0), testing::Ne(::getsid(0))));
    EXPECT_EQ(mask, usual);
    Files::DeleteFolder(folder);
}

TEST(Toast, GoesByItself)
{
    App app;
    Toast::Get().Show("ここでバックキーは無効です。");
    app.Tick(1);
    EXPECT_EQ(Toast::Get().Shown(), "ここでバックキーは無効です。");
    // After 1 second the text is still there, after 2 it is gone.
    app.Tick(1);
    EXPECT_EQ(Toast::Get().Shown(), "");
}
