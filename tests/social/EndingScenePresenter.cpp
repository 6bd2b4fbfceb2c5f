/*
 * Plays the ending from its first second until the farm is home again, and checks how its credits
 * are put together. The scene tests run on the small farm of the menu and move time forward by
 * hand. The tests of the credits call their functions directly, with racers and race records as
 * input. The last two need neither a farm nor a scene.
 */
#include "social/EndingScenePresenter.h"

#include "data/UserRaceRecordModel.h"
#include "framework/AppDefine.h"
#include "social/EndingCredits.h"
#include "social/MenuTest.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

struct EndingScenePresenterTest : MenuTest {
    static bool IsAtHome() { return WorldLevelManager::Instance()->CurrentSceneEnum() == CurrentSceneEnum::HomeGarden; }
    void Begin()
    {
        WorldLevelManager::ExecuteLoadEndingWorld();
        Play(1);
    }
    // Saves a picture of a goal, as a G1 race does.
    void KeepGoalPicture()
    {
        Photograph("ending goal");
        AppDefine::Initialize();
        Files::Write(AppDefine::ScreenShotPath() + "/1.png", Files::ReadText(PicturePath("ending goal")));
        // This file lies among the pictures without being one, so the ending also meets something
        // that it cannot show.
        Files::Write(AppDefine::ScreenShotPath() + "/2.png", "no picture");
    }
};

TEST_F(EndingScenePresenterTest, TheFarmLooksBackAndGoesHome)
{
    KeepGoalPicture();
    Begin();
    Touch();  // the first ending cannot be skipped
    int now = 1;
    // The seconds count from the start of the ending, of which Begin has already played one. So
    // each round plays only the difference: 1, 10, 12, 12, 12, 10 and 4 seconds.
    for (const int second : {2, 12, 24, 36, 48, 58, 62}) {
        Play(second - now);
        now = second;
        Photograph("ending " + std::to_string(second));
    }
    EXPECT_FALSE(CommentaryManager::Instance()->IsShowWindow());
    Play(5);
    EXPECT_TRUE(CommentaryManager::Instance()->IsShowWindow());
    Photograph("ending end");

    // As long as this request is refused, the farm must not go home. Once it is answered, touching
    // on through the commentary is enough.
    Refuse("PUT u/h");
    // The limit of nine keeps the test from running forever if the button does not appear.
    for (int pages = 0; pages < 9 && !Sees("OkButton"); ++pages) Touch();
    Tap("OkButton");
    Play(1);
    EXPECT_FALSE(IsAtHome());
    Answer("PUT u/h", R"({"u": {"id": 1, "gs": 1, "hed": true}})");
    for (int pages = 0; pages < 9 && CommentaryManager::Instance()->IsShowWindow(); ++pages) Touch();
    Play(3);
    EXPECT_TRUE(IsAtHome());
}

TEST_F(EndingScenePresenterTest, WhoHasSeenItMayLeave)
{
    Have<UserModel>(R"([{"id": 1, "hed": true}])");
    Tap("ヘルプ・その他");
    Tap("エンディング");
    Play(5);
    EXPECT_FALSE(IsAtHome());
    PressEnter();
    Play(3);
    EXPECT_TRUE(IsAtHome());
}

TEST_F(EndingScenePresenterTest, AChampionWhoHasLeftTheRacesIsNamedFirst)
{
    Have<UserRacerModel>(R"([{"id": 9, "n": "ムカシノホシ", "cli": 14}, {"id": 10, "n": "モラワレ", "cli": 13}])");
    // Racer 9 won race 303 and racer 4 came second, so the winner leads the list. The exact
    // comparison also shows that モラワレ and サクラ are not named.
    Have<UserRaceRecordModel>(R"([{"id": 1, "uri": 9, "n": "ムカシノホシ", "rci": 303, "ro": 1}, {"id": 2, "uri": 4, "rci": 303, "ro": 2}])");
    EXPECT_EQ(EndingCredits::StaffOf(*UserModel::Player())[2].name,
              (std::vector<std::string>{"ムカシノホシ", "イナズマドロン", "ポンタ"}));
}

TEST_F(EndingScenePresenterTest, TheFirstRunnerIsNamedWhereverItLives)
{
    // No racer has the id 99, so the name can only come from the record itself.
    Have<UserRaceRecordModel>(R"([{"id": 1, "uri": 99, "n": "ハジメノイッポ", "rci": 101, "ro": 12}])");
    EXPECT_EQ(EndingCredits::StaffOf(*UserModel::Player())[2].name.back(), "ハジメノイッポ");
}

TEST(EndingCredits, TheRollFillsTheSong)
{
    std::vector<EndingCredits::StaffRoll> roll{{"a", {"1"}}, {"b", {"1", "2"}}, {"c", {"1"}}};
    EndingCredits::CalcTime(roll);
    // Each start is the sum of the times before it: the first entry takes 25.25 seconds, the
    // second 25.75 because of its second name.
    EXPECT_EQ(roll[0].startTime, 0);
    EXPECT_EQ(roll[1].startTime, 25.25f);
    EXPECT_EQ(roll[2].startTime, 51);
}

TEST(EndingCredits, LatinLettersGetRoom)
{
    // The gap goes before each character after the first, even the blank and the digit. Between
    // the two kanji below there is none.
    EXPECT_EQ(EndingCredits::AdjustSpacing("Ab 1"), "A<space=8>b<space=8> <space=8>1");
    EXPECT_EQ(EndingCredits::AdjustSpacing("山田A"), "山田<space=8>A");
    EXPECT_EQ(EndingCredits::AdjustSpacing(""), "");
}
