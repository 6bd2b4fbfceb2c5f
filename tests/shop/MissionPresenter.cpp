#include "shop/HomeTest.h"

#include "data/GameUserMissionModel.h"

struct MissionPresenterTest : HomeTest {
    MissionPresenterTest()
    {
        const auto missions = GameUserMissionModel::Get();
        missions->Initalize();
        for (const auto mission : {MissionEnum::SeeItem, MissionEnum::WinRaceTenTimes, MissionEnum::MakeNameColorBlue, MissionEnum::WinRace})
            missions->ClearMission(mission);
        GoHome();
        Tap("MissionButton");
        Play(1);
    }
};

TEST_F(MissionPresenterTest, ARewardGoesToTheInbox)
{
    Photograph("shop/missions");
    Answer("POST u/cm/3", R"({"ui": [], "ucm": [{"id": 1, "mi": 3, "rr": true}], "uib": [{"id": 1, "r": 1, "ri": 7, "qty": 3}]})");
    Tap("受け取る");
    Play(1);
    Photograph("shop/reward");
    Tap("OK");
    Tap("達成ずみ");
    Play(0.5);
    Photograph("shop/received_missions");
    BackHome();
}
