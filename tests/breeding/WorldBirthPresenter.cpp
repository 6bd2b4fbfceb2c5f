/*
 * Lets foals be born and named in the birth world. Both tests set the current month to the foals'
 * own month of birth, 15 + 11 = 26, so that the births are due at once. Name() carries one foal
 * from its birth to its accepted name, and calling it twice shows that the second birth waits for
 * the first.
 */
#include "breeding/WorldBirthPresenter.h"

#include "data/GameUserMissionModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "support/GameTest.h"
#include "ways/WorldLevelManager.h"

struct WorldBirthPresenterTest : GameTest {
    // Takes the name already in the field. The id in the path makes a wrong order of births fail.
    void Name(const std::string& slug)
    {
        Play(9);
        Touch();
        Tap("OK");
        Play(1);
        Touch();
        Touch();
        Tap("この名前にする");
        Answer("PUT ur/" + slug + "/n", R"({"u": {"id": 1}, "ur": {"id": )" + slug + R"(, "cli": 10}, "urph": []})");
        Tap("はい");
        Play(3);
        Touch();
    }
    // Needs Initalize() first, as the mission found is used without a check.
    static bool IsCleared(MissionEnum mission)
    {
        const auto known = GameUserMissionModel::Get()->FindById(static_cast<int>(mission));
        return known->MissionStatusType() == MissionStatusEnum::Cleared;
    }
};

TEST_F(WorldBirthPresenterTest, TwoAreBornOneAfterTheOther)
{
    GameUserMissionModel::Get()->Initalize();
    Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 26, "gi": 2, "si": 1, "gct": 20, "sct": 20}])");
    Have<UserRacerModel>(R"([{"id": 1, "n": "サクラ", "cli": 12, "ci1": 3, "ci2": 3}, {"id": 8, "cli": 16, "bgt": 26, "hi": 8, "ci1": 0, "ci2": 0},
                             {"id": 9, "cli": 16, "bgt": 26, "hi": 1, "ci1": 3, "ci2": 3}])");
    Have<UserRacerPregnancyHistoryModel>(R"([{"id": 4, "fi": 8, "bi": 1, "bn": "サクラ", "pgt": 15}, {"id": 5, "fi": 9, "bi": 1, "bn": "サクラ", "pgt": 15}])");
    WorldLevelManager::Instance()->ExecuteLoadBirthWorld();
    Name("8");
    // Slug 8, with "hi" 8 and "ci1" 0, clears just the first of these two; slug 9, with 1 and 3,
    // brings Hokkaido and red.
    EXPECT_TRUE(IsCleared(MissionEnum::MakeNameBirthplaceKyusyu));
    EXPECT_FALSE(IsCleared(MissionEnum::MakeNameColorRed));
    Name("9");
    EXPECT_TRUE(IsCleared(MissionEnum::MakeNameBirthplaceHokkaido));
    EXPECT_TRUE(IsCleared(MissionEnum::MakeNameColorRed));
    Play(4);
    EXPECT_TRUE(Sees("zoomui_9"));
}

TEST_F(WorldBirthPresenterTest, AFoalIsAlsoNamedWhenTheDiskIsFull)
{
    Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 26, "gi": 2, "si": 1, "gct": 20, "sct": 20}])");
    Have<UserRacerModel>(R"([{"id": 8, "cli": 16, "bgt": 26, "ci1": 3, "ci2": 3}])");
    Have<UserRacerPregnancyHistoryModel>(R"([{"id": 4, "fi": 8, "bn": "サクラ", "pgt": 15}])");
    // Comes after the setup, whose racer still has to be stored.
    LeaveNoRoomFor("UserRacerEntity");
    WorldLevelManager::Instance()->ExecuteLoadBirthWorld();
    Play(9);
    Touch();
    Tap("OK");
    Play(1);
    EXPECT_TRUE(Sees("この名前にする"));
}
