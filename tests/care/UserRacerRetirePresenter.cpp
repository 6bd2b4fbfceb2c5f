/*
 * Retires racers from their detail view. Retire answers the first question with yes, and what
 * follows depends on the racer: a male may become a sire, a female a mother if the farm has room,
 * and otherwise larger farms are offered. A no at that point leads on to leaving for good. Each
 * way has its own request, after which the game returns to the camp, and the row is either gone or
 * has a new class.
 */
#include "care/UserRacerRetirePresenter.h"

#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

// In April, on a farm with a place for one more broodmare.
struct UserRacerRetirePresenterTest : GameTest {
    UserRacerRetirePresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 27, "gi": 2, "si": 1, "gct": 20, "sct": 20, "ap": 8, "n": "ミドリ"}])");
        // One short of 50000, so the price of a sire cannot be paid.
        Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 49999}])");
        Have<UserRacerModel>(R"([
            {"id": 1, "n": "サクラ", "cli": 12, "se": 2, "bgt": -48},
            {"id": 2, "n": "コハル", "cli": 4, "se": 2, "bgt": -20, "ci1": 3, "ci2": 3, "eyi": 5, "ebi": 2, "ni": 1, "mi": 1, "cpi": 3},
            {"id": 3, "n": "イナズマ", "cli": 4, "se": 1, "bgt": -20, "ci1": 5, "ci2": 5, "eyi": 6, "ebi": 3, "ni": 2, "mi": 1, "cpi": 5}])");
        WorldLevelManager::Instance()->ExecuteLoadTraining();
        Play(4);
        while (CommentaryManager::Instance()->IsShowWindow()) Touch();
    }

    void Retire(int id)
    {
        MainView::CreateRacerDetail(id, RaceRacerTypeEnum::PLAYER, true);
        Tap("引退");
        Hear("はい");
    }
    // Reads the advisor's message to its last page, and taps the answer.
    void Hear(const char* answer)
    {
        // Five touches at most, so an answer that does not come cannot hang the test.
        for (int pages = 0; pages < 5 && !Sees(answer); ++pages) Touch();
        Tap(answer);
    }
    static Row<UserRacerEntity> Find(int id) { return UserRacerModel::Get()->FindById(id); }
};

TEST_F(UserRacerRetirePresenterTest, AMaleRetires)
{
    Retire(3);
    // Declines the life of a sire; the next はい is for leaving.
    Hear("いいえ");
    Refuse("PUT ur/3/r");
    Hear("はい");
    Tap("OK");
    // The row may go only after the server has agreed.
    EXPECT_TRUE(Find(3));

    Tap("引退");
    Hear("はい");
    Hear("いいえ");
    Answer("PUT ur/3/r", "{}");
    Hear("はい");
    Play(9);
    Photograph("retired");
    EXPECT_TRUE(Sees("おつかれさま"));
    Hear("OK");
    Play(4);
    EXPECT_TRUE(Sees("牧場へ"));
    // The reply was empty and named nobody, so the game itself has to remove the row.
    EXPECT_FALSE(Find(3));
}

TEST_F(UserRacerRetirePresenterTest, ASireCostsGoldUnlessHeHasWonAG1)
{
    Retire(3);
    Hear("はい");
    Play(0.5);
    EXPECT_TRUE(Sees("所有Ｇが足りません。"));
    Tap("OK");

    // With this victory on record he is accepted, although the gold is still the same.
    Have<UserRaceRecordModel>(R"([{"id": 1, "uri": 3, "rci": 420, "ro": 1}])");
    Refuse("PUT ur/3/stp");
    Tap("引退");
    Hear("はい");
    Hear("はい");
    Tap("OK");
    Answer("PUT ur/3/stp", R"({"ur": {"id": 3, "cli": 14}, "ui": [], "urif": []})");
    Tap("引退");
    Hear("はい");
    Hear("はい");
    Hear("OK");
    Play(4);
    EXPECT_TRUE(Sees("牧場へ"));
    EXPECT_EQ(Find(3)->RacerClassType(), RacerClassEnum::SIRE);
}

TEST_F(UserRacerRetirePresenterTest, AFemaleBecomesAMotherWhereThereIsRoom)
{
    Retire(2);
    // She becomes the second broodmare and takes the last place on the farm.
    Answer("PUT ur/2/btp", R"({"ur": {"id": 2, "cli": 12}, "urif": []})");
    Hear("はい");
    Play(1);
    Photograph("mother");
    Hear("OK");
    Play(4);
    EXPECT_TRUE(Sees("牧場へ"));

    // Turns the male into a female, to ask the question again when the farm is full.
    Have<UserRacerModel>(R"({"id": 3, "se": 2})");
    WorldLevelManager::Instance()->ExecuteLoadTraining(Find(3));
    Play(4);
    Tap("詳細");
    Tap("引退");
    Hear("はい");
    Hear("はい");  // looks at larger farms
    Play(1);
    // Leaving the larger farms without a contract must lead back to the camp with the racer still
    // there, as she is retired again below.
    Tap("もどる");
    Play(1);
    EXPECT_TRUE(Sees("牧場へ"));

    Retire(3);
    Hear("いいえ");  // keeps the current farm
    Answer("POST ur/s", R"({"ur": [{"id": 3}], "ui": []})");
    Hear("はい");
    Play(9);
    Photograph("sold");
    // No OK is tapped here: the game has to go back to the camp by itself.
    Play(60);  // until the music has ended
    EXPECT_TRUE(Sees("牧場へ"));
    EXPECT_FALSE(Find(3));
}
