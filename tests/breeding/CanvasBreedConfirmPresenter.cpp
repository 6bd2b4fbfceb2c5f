/*
 * Follows a proposed pair from the confirmation canvas to the mating, or to the reason why there
 * is none. The constructor fixes an April and selects racer 1 as the mother; Open() then varies
 * the verdict, the sire's energy and her age. From there the tests tap through up to three
 * questions: recovering energy, taking a drug, and confirming the pair. Server replies are laid
 * out before the tap that sends the request.
 */
#include "breeding/CanvasBreedConfirmPresenter.h"

#include "data/GameRacerPedigreeModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/state/GlobalValue.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ui/LevelManager2.h"

struct CanvasBreedConfirmPresenterTest : GameTest {
    CanvasBreedConfirmPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 147, "gi": 2, "si": 1, "ap": 8}])");
        Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 500}, {"id": 2, "ii": 15, "igi": 15, "qty": 2}])");
        GlobalValue::selectedRacerId = 1;
        Play(0.1);
    }
    // The selection is global and would otherwise reach into the next test.
    ~CanvasBreedConfirmPresenterTest() override { GlobalValue::selectedRacerId = 0; }

    void Open(const std::string& verdict, int energy, int age)
    {
        LevelManager2::Instance()->ClearStackRootObject();
        Have<UserRacerModel>(R"([{"id": 1, "n": "サクラ", "cli": 12, "se": 2, "ci1": 3, "ci2": 3, "bgt": )" +
                             std::to_string(147 - 12 * age) + R"(}, {"id": 2, "n": "イナズマ", "cli": 13, "se": 1, "en": )" +
                             std::to_string(energy) + "}]");
        Play(1.1);
        BreedView::CreateBreedConfirm(verdict, "イナズマ", 2);
        Play(1);
        // A verdict without any comment would let the loop below pass unnoticed, so the window is
        // demanded first.
        EXPECT_TRUE(CommentaryManager::Instance()->IsShowWindow()) << verdict;
        while (CommentaryManager::Instance()->IsShowWindow()) Touch();
    }
};

TEST_F(CanvasBreedConfirmPresenterTest, WhoMayNotMateHearsWhy)
{
    // One mating needs 100 energy, so 99 is refused. Ages 3 and 10 are the outermost that pass; 2
    // and 11 fall just outside.
    const struct { std::string verdict; int energy, age; std::string answer; } cases[] = {
        {"040201014", 99, 6, "この父なめは子作りできません。\nエネルギー回復を行いますか？"},
        {"040201014", 100, 2, "この母なめは子作りできません。"},
        {"040201014", 100, 11, "この母なめは子作りできません。"},
        {"040201014", 100, 3, "いいえ"},
        {"040201014", 100, 10, "いいえ"},
    };
    for (const auto& [verdict, energy, age, answer] : cases) {
        Open(verdict, energy, age);
        Tap("子作りする");
        Play(0.5);
        EXPECT_TRUE(Sees(answer)) << energy << ", " << age;
        // A willing pair is asked twice, first about a drug and then for confirmation, hence the
        // second refusal below. The other answers are gone after one tap.
        Tap(Sees("いいえ") ? "いいえ" : "OK");
        Play(0.5);
        if (Sees("いいえ")) Tap("いいえ");
    }
    // Energy 100 and age 6 pass the checks above, so the block comes from the verdict alone.
    for (const char* tooClose : {"04020105", "04020120"}) {
        Open(tooClose, 100, 6);
        EXPECT_TRUE(Sees("ExecuteBreedButtonBlock")) << tooClose;
    }
}

TEST_F(CanvasBreedConfirmPresenterTest, ATiredSireIsLedToNewEnergy)
{
    Open("040201014", 99, 6);
    Tap("子作りする");
    Tap("はい");
    Play(1);
    // 99 energy holds no whole mating: 99 / 100 = 0.
    EXPECT_TRUE(Sees("もともとの子作り可能回数： 0回"));
    EXPECT_FALSE(Sees("子作りする"));
}

TEST_F(CanvasBreedConfirmPresenterTest, ADrugIsLookedAtPutBackAndTaken)
{
    Open("040201014", 300, 6);
    Tap("子作りする");
    Tap("はい");
    Play(1);
    // Two messages precede the drugs and must be read whenever the selection opens.
    Touch();
    Touch();
    Tap("MaleWeakDrugButton");  // too expensive
    Tap("OK");
    Tap("FemaleWeakDrugButton");
    Play(2);
    Photograph("breeding/drug");
    Tap("いいえ");
    Tap("FemaleWeakDrugButton");
    Tap("はい");
    Play(0.5);
    EXPECT_TRUE(Sees("父: イナズマ\n母: サクラ\nクスリ: 禁断のクスリ♀\n\nこれでよろしいですか？"));
    Tap("いいえ");
    Play(0.5);
    EXPECT_FALSE(Sees("SelectDrug"));

    Tap("子作りする");
    Tap("はい");
    Play(1);
    Touch();
    Touch();
    Back();
    Play(0.5);
    EXPECT_FALSE(Sees("SelectDrug"));

    Tap("子作りする");
    Tap("はい");
    Play(1);
    Touch();
    Touch();
    Tap("FemaleWeakDrugButton");
    Tap("はい");
    // Must be in place before the last confirmation, which sends the request.
    Answer("POST b/b", R"({"sur": {"id": 2}, "ui": [], "vc": {"id": 1}, "urs": [], "urif": [], "ur": {"id": 9, "cli": 16}, "urph": []})");
    Tap("はい");
    Play(3.5);
    Photograph("breeding/drugged");
    EXPECT_TRUE(Sees("Canvas - Mating"));
    Play(3);
    Photograph("breeding/mated");
    EXPECT_FALSE(Sees("Canvas - Mating"));
    Tap("OK");
    EXPECT_FALSE(Sees("子作りする"));
}

TEST_F(CanvasBreedConfirmPresenterTest, OnlyAnAncestorOfBothRelatesThem)
{
    // The first letter of a place tells the parent's side: "ss" and "sbs" both lie behind the
    // sire, while "bs" lies behind the mother.
    const struct { const char* place; bool isRelated; } cases[] = {{"sbs", false}, {"bs", true}};
    for (const auto& [place, isRelated] : cases) {
        Have<GameRacerPedigreeModel>(R"([{"id": 1, "p": "ss", "n": "ノンビリシズク"}, {"id": 2, "p": ")" + std::string(place) +
                                     R"(", "n": "ノンビリシズク"}])");
        Open("040201044", 300, 6);
        EXPECT_EQ(Sees("SharedAncestor"), isRelated) << place;
    }
    EXPECT_TRUE(Sees("Face"));  // sires of the lottery have a picture
}
