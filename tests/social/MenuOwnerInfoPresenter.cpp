/*
 * Changes what the menu shows about the owner: the face and the crown name. The fixture opens the
 * owner's page on the small farm. Changes are first refused, which must leave the player on the
 * same screen, and then accepted, which leads back to the page.
 */
#include "social/MenuTest.h"

struct MenuOwnerInfoPresenterTest : MenuTest {
    MenuOwnerInfoPresenterTest()
    {
        Tap("オーナー情報");
        Play(0.5);
    }
};

TEST_F(MenuOwnerInfoPresenterTest, ARacersFaceStandsForTheOwner)
{
    EXPECT_TRUE(Sees("3年目"));
    EXPECT_TRUE(Sees("未設定"));
    EXPECT_TRUE(Sees("14匹"));
    Tap("顔を変える");
    Play(0.5);
    EXPECT_FALSE(Sees("サクラ"));  // broodmares cannot be chosen
    Photograph("owner faces");
    Refuse("PUT u/o/3");
    Tap("この顔");
    Tap("OK");
    EXPECT_EQ(Top(), "Canvas - MenuChangeTopIcon");
    Answer("PUT u/o/3", R"({"u": {"id": 1, "iri": 3}})");
    Tap("この顔");
    Play(1.1);
    EXPECT_EQ(Top(), "Canvas - MenuOwnerInfo");
    Photograph("owner with a face");
    Tap("顔を変える");
    Play(0.5);
    EXPECT_TRUE(Sees("使用中"));
}

TEST_F(MenuOwnerInfoPresenterTest, FromTheTrophiesOneComesBackHere)
{
    Tap("トロフィールーム");
    Play(3);
    // The trophy room is no screen on the stack, so the stack is empty here and must be rebuilt on
    // the return.
    EXPECT_EQ(Top(), "");
    Tap("もどる");
    Play(4);
    EXPECT_EQ(Top(), "Canvas - MenuOwnerInfo");
    Back();
    Play(1.1);
    EXPECT_EQ(Top(), "Canvas - MenuTop");
    EXPECT_TRUE(Sees("ショップ"));
}

TEST_F(MenuOwnerInfoPresenterTest, TheCrownNameIsSentInKatakana)
{
    Tap("変更");
    Tap("NameInputField");
    // The kana are turned into katakana, but the kanji stays as it is, so this name is refused
    // below.
    Type("どろん丸");
    Tap("名前の後ろ");
    Play(0.2);
    EXPECT_TRUE(Sees("ナメナメ ドロン丸"));
    Tap("決定");
    Tap("OK");  // not katakana
    Tap("NameInputField");
    Type("どろん");
    Photograph("crown name");
    Refuse("PUT u/c");
    Tap("決定");
    Tap("OK");
    EXPECT_EQ(Top(), "Canvas - MenuChangeCrownName");
    Answer("PUT u/c", R"({"u": {"id": 1, "cn": "ドロン", "ipcn": false}})");
    Tap("決定");
    Play(1.1);
    EXPECT_EQ(server.asked.back().body, R"({"cn":"ドロン","ipcn":false})");
    EXPECT_TRUE(Sees("ドロン"));
    EXPECT_TRUE(Sees("後"));

    // Without a crown name the field is empty and the position goes back to its first value.
    Answer("PUT u/c", R"({"u": {"id": 1, "cn": "", "ipcn": true}})");
    Tap("変更");
    Tap("冠名を はずす");
    Play(1.1);
    EXPECT_TRUE(Sees("未設定"));
}
