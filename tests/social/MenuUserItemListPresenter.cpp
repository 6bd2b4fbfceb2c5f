/*
 * Plays the item screen of the menu through its visible texts. Open fills the table first and taps
 * afterwards, so the screen is built from those rows, and the test plays some time after each tap
 * before it looks.
 */
#include "social/MenuTest.h"

struct MenuUserItemListPresenterTest : MenuTest {
    void Open(const char* stacks)
    {
        Have<UserItemModel>(stacks);
        Tap("所有アイテム");
        Play(0.5);
    }
};

TEST_F(MenuUserItemListPresenterTest, WhatIsOwnedStandsInTwoLists)
{
    Open(R"([{"id": 1, "ii": 7, "igi": 7, "qty": 12000}, {"id": 2, "ii": 8, "igi": 8, "qty": 0},
             {"id": 3, "ii": 33, "igi": 13, "qty": 2, "et": "2030-04-30 14:59:00"}])");
    // The owned quantity is 12000, yet the screen shows 9999. The row with quantity 0 must not be
    // listed at all, which the last check of this kind confirms.
    EXPECT_TRUE(Sees("9999皿所有"));
    Photograph("items");
    Tap("騎手");
    Play(0.2);
    EXPECT_TRUE(Sees("騎手を所有していません。"));
    Tap("OK");
    Play(0.3);
    Photograph("no jockeys");
    Tap("アイテム");
    Play(0.2);
    EXPECT_TRUE(Sees("9999皿所有"));
    EXPECT_FALSE(Sees("0皿所有"));

    Tap("ショップへ");
    Play(1);
    EXPECT_EQ(Top(), "Canvas - ShopTop");
    Tap("もどる");
    Play(1);
    EXPECT_EQ(Top(), "");  // the menu is closed
}

TEST_F(MenuUserItemListPresenterTest, WhoHasNothingIsLedBack)
{
    Open("[]");
    EXPECT_TRUE(Sees("アイテムや騎手を所有していません。"));
    Tap("OK");
    Play(1);
    EXPECT_EQ(Top(), "Canvas - MenuTop");
    EXPECT_TRUE(Sees("ショップ"));
}
