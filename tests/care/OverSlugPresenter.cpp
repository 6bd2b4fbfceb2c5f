/*
 * Plays the cases in which more slugs are owned than there are places. The farm and the camp are
 * loaded with true as second argument, newborn foals come through CreateFoalOverCapacity, and the
 * player then marks who leaves. Selling and retiring use different requests, and the rows named in
 * the reply leave the table. Once the number fits, the scene opens as usual, which is recognised
 * by the button to the other place: 合宿所へ on the farm, 牧場へ in the camp.
 */
#include "care/OverSlugPresenter.h"

#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ways/BreedView.h"
#include "ways/WorldLevelManager.h"

// The smallest farm holds one broodmare and three foals, the smallest camp two racers.
struct OverSlugPresenterTest : GameTest {
    OverSlugPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 28, "gi": 1, "si": 1, "gct": 20, "sct": 20, "ap": 8, "n": "ミドリ"}])");
        Have<UserRacerModel>(R"([
            {"id": 1, "n": "サクラ", "cli": 12, "se": 2, "bgt": -48, "ci1": 4, "ci2": 4, "eyi": 5, "ebi": 2, "ni": 1, "mi": 1},
            {"id": 2, "n": "ボタン", "cli": 12, "se": 2, "bgt": -60, "ci1": 2, "ci2": 2, "eyi": 2, "ebi": 1, "ni": 2, "mi": 3},
            {"id": 3, "n": "ツバキ", "cli": 12, "se": 2, "bgt": -72, "ci1": 5, "ci2": 5, "eyi": 3, "ebi": 4, "ni": 3, "mi": 2},
            {"id": 4, "n": "イナズマ", "cli": 4, "se": 1, "bgt": -20, "ci1": 5, "ci2": 5, "eyi": 6, "ebi": 3, "ni": 2, "mi": 1},
            {"id": 5, "n": "カミナリ", "cli": 4, "se": 1, "bgt": -20, "ci1": 3, "ci2": 3, "eyi": 4, "ebi": 3, "ni": 2, "mi": 1},
            {"id": 6, "n": "イナビカリ", "cli": 4, "se": 1, "bgt": -20, "ci1": 7, "ci2": 7, "eyi": 1, "ebi": 3, "ni": 2, "mi": 1}])");
    }

    // Reads the advisor's message to its last page, and taps the answer.
    void Hear(const char* answer)
    {
        // Five touches at most, so an answer that does not come cannot hang the test.
        for (int pages = 0; pages < 5 && !Sees(answer); ++pages) Touch();
        Tap(answer);
        Play(0.5);
    }
};

TEST_F(OverSlugPresenterTest, ExcessSlugsAreSoldOrRetired)
{
    WorldLevelManager::Instance()->ExecuteLoadGarden(nullptr, true);
    Play(4);
    Hear("OK");
    // Three broodmares share one place, so two must go; a single mark just brings up the message
    // with that number.
    Tap("ボタン");
    Tap("売却する");
    Play(0.5);
    EXPECT_TRUE(Sees("2匹 選択してください。"));
    Tap("OK");
    Tap("サクラ");
    Refuse("POST ur/s");
    // Its bi of 2 is ボタン, so the question has to warn of the foal she carries.
    Have<UserRacerPregnancyHistoryModel>(R"([{"id": 1, "bi": 2, "fi": 9, "pgt": 27}])");
    Tap("売却する");
    Play(0.5);
    Photograph("too many");
    // The names follow the order of the taps, not of the ids.
    EXPECT_TRUE(Sees("ボタン\nサクラ\nを売却しますか？\n売却額合計 200万Ｇ\n\nおなかの子も いっしょに\nいってしまいます。"));
    Tap("はい");
    Tap("OK");
    Answer("POST ur/s", R"({"ur": [{"id": 1}, {"id": 2}], "ui": []})");
    // Both marks must survive the failed request, since nobody is tapped again.
    Tap("売却する");
    Tap("はい");
    Play(3);
    Hear("OK");

    Play(4);  // next, those in the camp
    Hear("OK");
    // Three racers share two places, so here one mark is enough.
    Tap("カミナリ");
    Refuse("PUT ur/rr");
    Tap("引退させる");
    Tap("はい");
    Tap("OK");
    Answer("PUT ur/rr", R"({"ur": [{"id": 5}], "ui": []})");
    Tap("引退させる");
    Tap("はい");
    Play(3);
    Hear("OK");
    Play(4);
    EXPECT_TRUE(Sees("牧場へ"));
    // Six slugs less two broodmares and one racer.
    EXPECT_EQ(UserRacerModel::Get()->FindAll().size(), 3u);
}

// A racer may also become a sire, which needs no place.
TEST_F(OverSlugPresenterTest, ASireNeedsNoPlaceInTheCamp)
{
    // The six slugs of the constructor would change the counts.
    UserRacerModel::Get()->DeleteAll();
    Have<UserRacerModel>(R"([{"id": 4, "n": "イナズマ", "cli": 4, "se": 1}, {"id": 5, "cli": 4}, {"id": 6, "cli": 4}])");
    Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 50000}])");
    WorldLevelManager::Instance()->ExecuteLoadTraining(nullptr, true);
    Play(4);
    Hear("OK");
    Tap("詳細");
    // With cli 14 he is a sire, which leaves two racers for two places, so nobody has to be
    // marked.
    Answer("PUT ur/4/stp", R"({"ur": {"id": 4, "cli": 14}, "ui": [{"id": 1, "qty": 0}], "urif": []})");
    Tap("引退");
    Hear("はい");
    Hear("はい");
    Hear("OK");
    Play(4);
    EXPECT_TRUE(Sees("牧場へ"));
}

// Newborn foals come to the farm when there is room: after renting a larger one, or when others have left.
TEST_F(OverSlugPresenterTest, NewbornFoalsWaitForAPlace)
{
    UserRacerModel::Get()->DeleteAll();
    std::string foals;
    for (int id = 1; id <= 8; ++id) foals += R"(, {"id": )" + std::to_string(id) + R"(, "n": "チビ)" + std::to_string(id) + R"(", "cli": 10, "bgt": 25})";
    // Drops the comma and the blank before the first foal.
    Have<UserRacerModel>("[" + foals.substr(2) + "]");
    Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 8000}])");
    BreedView::CreateFoalOverCapacity();
    Hear("はい");
    // The larger farm has room for six of the eight foals.
    Answer("PUT u/g/2", R"({"u": {"id": 1, "gi": 2, "gct": 28}, "ui": [{"id": 1, "qty": 0}]})");
    Tap("契<space=-5>約<space=-7>す<space=-15>る");
    Tap("はい");
    Tap("OK");
    Tap("OK");  // two more have to be marked

    Play(0.5);
    Hear("いいえ");
    Hear("OK");
    // Backing out of the choice must lead to the same question again, not past it.
    Tap("もどる");
    Hear("いいえ");
    Hear("OK");
    for (const int id : {1, 2}) {
        const std::string number = std::to_string(id);
        Tap("チビ" + number);
        Answer("POST ur/s", R"({"ur": [{"id": )" + number + R"(}], "ui": []})");
        Tap("売却する");
        Play(0.5);
        Photograph("newborn");
        Tap("はい");
        Play(1);
        // After the first sale seven foals are left for six places, so the question returns; after
        // the second they fit and the farm opens.
        if (id == 1) {
            Hear("いいえ");
            Hear("OK");
        }
    }
    Play(4);
    EXPECT_TRUE(Sees("合宿所へ"));
}
