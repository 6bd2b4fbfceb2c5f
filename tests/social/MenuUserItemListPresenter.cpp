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
    Open(R"([{"id": 1, "ii": 7, "igi": 7, "qty": 12000}, {"id": 2, "ii": 8, "igi": 8, "qty": 0}])");
    EXPECT_TRUE(Sees("9999皿所有"));
    Photograph("items");
    Tap("騎手");
    Play(0.2);
    EXPECT_TRUE(Sees("騎手を所有していません。"));
    Tap("OK");
    Tap("アイテム");
    Play(0.2);
    EXPECT_TRUE(Sees("9999皿所有"));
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
