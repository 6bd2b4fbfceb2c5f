/*
 * Opens the mission screen from the farm with four missions already cleared, collects their
 * rewards and looks at the mission of the week. The constructor does the whole setup, and its
 * order counts: the weekly race is known before the missions are made, and they are cleared before
 * the screen opens.
 */
#include "data/GameUserMissionModel.h"
#include "data/UserWeeklyMissionModel.h"
#include "framework/text/Format.h"
#include "shop/HomeTest.h"

struct MissionPresenterTest : HomeTest {
    MissionPresenterTest()
    {
        Have<UserWeeklyMissionModel>(R"([{"id": 1, "mi": 67, "rci": 420}])");
        const auto missions = GameUserMissionModel::Get();
        missions->Initalize();
        for (const auto mission : {MissionEnum::SeeItem, MissionEnum::WinRaceTenTimes, MissionEnum::MakeNameColorBlue, MissionEnum::WinRace})
            missions->ClearMission(mission);
        GoHome();
        Tap("MissionButton");
        Play(0.5);
    }
};

TEST_F(MissionPresenterTest, EachGroupHasARewardThatGoesToTheInbox)
{
    const struct { const char* group; int mission; const char* name; const char* reward; } missions[] = {
        {"基本", 3, "持ちものけんさ", "残飯"},
        {"レース", 7, "10勝", "プルタブ"},
        {"子作り", 64, "青色のなめ", "プルタブ"},
        {"今週", 67, "今週のレース", "プルタブ"},
    };
    Photograph("shop/missions");
    EXPECT_TRUE(Sees("RewardBadge"));
    for (const auto& [group, mission, name, reward] : missions) {
        SCOPED_TRACE(name);
        Tap(group);
        Play(0.3);
        // The path carries the number of the mission, and the refusal must leave its reward
        // waiting.
        const std::string request = Format("POST u/cm/{0}", {mission});
        Refuse(request);
        Tap("受け取る");
        Tap("OK");
        // The reply names thing 7 each time, although three of the rewards are プルタブ. The message
        // must therefore come from the mission, not from the letter in the reply.
        Answer(request, R"({"ui": [], "vc": {"p": 0, "f": 20}, "ucm": {)" + Format(R"("id": {0}, "mi": {0})", {mission}) +
                            R"(, "rr": true}, "uib": {"id": 1, "r": 1, "ri": 7, "qty": 3}})");
        Tap("受け取る");
        Play(0.5);
        EXPECT_TRUE(Sees(std::string(reward) + "を受け取りボックスへ送りました"));
        Tap("OK");
        Play(0.3);
        // A collected mission leaves its group and is found under 達成ずみ instead.
        EXPECT_FALSE(Sees(name));
        EXPECT_EQ(GameUserMissionModel::Get()->FindById(mission)->MissionStatusType(), MissionStatusEnum::Received);
    }
    Tap("達成ずみ");
    Play(0.3);
    Photograph("shop/received_missions");
    EXPECT_TRUE(Sees("持ちものけんさ"));
    BackHome();
}

TEST_F(MissionPresenterTest, TheWeekNamesItsRace)
{
    // Nothing has been collected yet, so this list is empty and shows no badge, although rewards
    // wait in the others.
    Tap("達成ずみ");
    Play(0.3);
    Photograph("shop/no_received_missions");
    EXPECT_FALSE(Sees("RewardBadge")) << "no reward waits in these lists";
    Tap("これから");
    Tap("今週");
    Play(0.3);
    Photograph("shop/week");
    // The name of the race follows from the weekly row that the constructor set.
    EXPECT_TRUE(Sees("なめなめ皐月賞に勝利しよう。\n※報酬受け取りは今週中までです。"));
    Tap("条件");
    Play(0.5);
    EXPECT_TRUE(Sees("今週のレースに勝とう。"));
    Tap("OK");
    // A detour to another room must come back to the missions, not to the farm.
    Tap("トロフィールーム");
    Play(3);
    Tap("もどる");
    Play(4);
    EXPECT_TRUE(Sees("条件"));
    BackHome();
}
