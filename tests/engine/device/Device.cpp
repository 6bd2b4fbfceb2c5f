#include "engine/device/Device.h"

#include <gmock/gmock.h>

#include "engine/device/GameServices.h"
#include "engine/device/Reports.h"
#include "engine/device/Toast.h"

TEST(Device, SaysWhatItCannotDoAndKeepsTheCalls)
{
    App app;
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
    for (const char* address : {"file:///etc/passwd", "--help", "/usr/bin/true", ""})
        EXPECT_FALSE(Device::Get().OpenAddress(address)) << address;
}

TEST(Toast, GoesByItself)
{
    App app;
    Toast::Get().Show("ここでバックキーは無効です。");
    app.Tick(1);
    EXPECT_EQ(Toast::Get().Shown(), "ここでバックキーは無効です。");
    app.Tick(1);
    EXPECT_EQ(Toast::Get().Shown(), "");
}
