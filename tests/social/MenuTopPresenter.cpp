/*
 * Opens each page of the menu and comes back, and checks the ways that lead out of the game to web
 * pages. Screens are told apart by the name on top of the stack, pages in the browser by the last
 * call to the device.
 */
#include "engine/device/Device.h"
#include "engine/draw/Display.h"
#include "social/MenuTest.h"

struct MenuTopPresenterTest : MenuTest {};

TEST_F(MenuTopPresenterTest, EachDoorLeadsThereAndTheBackKeyBack)
{
    Photograph("menu");
    Have<UserItemModel>(R"([{"id": 1, "ii": 7, "igi": 7, "qty": 3}])");
    const struct { const char *door, *screen; } doors[] = {
        {"オーナー情報", "Canvas - MenuOwnerInfo"}, {"所有アイテム", "Canvas - UserItemList"}, {"設定", "Canvas - 9-8-1"},
        {"ヘルプ・その他", "Canvas - HelpAndOther"},
    };
    for (const auto& [door, screen] : doors) {
        Tap(door);
        Play(1);
        EXPECT_EQ(Top(), screen);
        EXPECT_FALSE(Sees("ショップ"));
        Photograph(std::string("menu ") + screen);
        Back();
        Play(1);
        EXPECT_EQ(Top(), "Canvas - MenuTop");
        EXPECT_TRUE(Sees("ショップ")) << "the footer is missing after " << door;
    }
    // One more press closes the menu itself, which leaves the stack empty.
    Back();
    Play(1);
    EXPECT_EQ(Top(), "");
}

TEST_F(MenuTopPresenterTest, TheTitleIsAskedForFirst)
{
    // Twice, because a refusal must leave the button ready for another try.
    for (int times = 0; times < 2; ++times) {
        Tap("タイトルへ");
        Tap("いいえ");
        Play(0.5);
        EXPECT_EQ(Top(), "Canvas - MenuTop");
    }
}

TEST_F(MenuTopPresenterTest, TheGamesPagesOpenInTheBrowser)
{
    Tap("ヘルプ・その他");
    Tap("利用規約");
    EXPECT_TRUE(DeviceCalls::Get().all.back().ends_with("eula.html"));
    Tap("公式サイト");  // the settings have no address for it
    Tap("OK");
    EXPECT_TRUE(Sees("???"));  // the last page is still hidden
    Tap("HelpButton");
    // Set before the page opens, since the margins checked below depend on the scale.
    app.service<Display>().SetScale(1.5f);
    Tap("遊び方");
    Play(0.5);
    EXPECT_TRUE(Sees("遊び方"));
    EXPECT_EQ(DeviceCalls::Get().all.back(), "web view margins 24 246 24 180");
    Photograph("web page");
    // Each press goes up by one level, from the web page to the menu.
    for (const char* below : {"Canvas - HelpTop", "Canvas - HelpAndOther", "Canvas - MenuTop"}) {
        Back();
        Play(1.1);
        EXPECT_EQ(Top(), below);
    }
}

TEST_F(MenuTopPresenterTest, ReportsCanBeSwitchedOff)
{
    Tap("ヘルプ・その他");
    Tap("データの送信");
    Photograph("opt out");
    Tap("送らないでほしい");
    Play(0.2);
    Photograph("social/refused");
    EXPECT_TRUE(Sees("いまは 断っています。"));
    // The page is left and opened again to see that the refusal has been kept. The button offered
    // is the opposite of the present choice.
    Back();
    Play(1.1);
    Tap("データの送信");
    Tap("送ってもいい");
    Play(0.2);
    EXPECT_TRUE(Sees("送らないでほしい"));
}
