/*
 * Plays one foal's whole way: choice of the sire, mating, birth, naming, growing up and the move
 * to the stable. The state carries over from step to step, so their order matters and a reply must
 * fit the month and ids set before it. Hear() clears messages that come up at varying times, and
 * Ask() sends a request through a refusal and then a success. FlyTo() loads the garden at a given
 * racer.
 */
#include "breeding/FoalBirthPresenter.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "framework/state/GlobalValue.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

struct FoalBirthPresenterTest : GameTest {
    FoalBirthPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 27, "gi": 2, "si": 2, "gct": 20, "sct": 20, "ap": 8, "n": "ミドリ"}])");
        Have<UserRacerModel>(R"([
            {"id": 1, "n": "サクラ", "cli": 12, "se": 2, "bgt": -48, "ri": 5, "ci1": 3, "ci2": 3, "eyi": 5, "ebi": 2, "ni": 1, "mi": 1, "cpi": 3},
            {"id": 2, "n": "イナズマドロン", "cli": 13, "se": 1, "ri": 8, "en": 300, "ci1": 5, "ci2": 5, "eyi": 1, "ebi": 2, "ni": 2, "mi": 1, "cpi": 4, "hi": 3}])");
        FlyTo(1);
    }
    ~FoalBirthPresenterTest() override { GlobalValue::selectedRacerId = 0; }

    void FlyTo(int slugId)
    {
        WorldLevelManager::Instance()->ExecuteLoadGarden(UserRacerModel::Get()->FindById(slugId));
        Hear(4);
    }
    // Plays for a while, and reads all messages.
    void Hear(double seconds)
    {
        constexpr double kPause = 0.5;
        for (double heard = 0; heard < seconds; heard += kPause) {
            Play(kPause);
            if (CommentaryManager::Instance()->IsShowWindow()) Touch();
        }
    }
    // Taps through these buttons twice, because the server refuses the call the first time.
    void Ask(const std::string& call, const std::string& reply, const std::vector<std::string>& taps)
    {
        Refuse(call);
        for (const auto& tap : taps) Tap(tap);
        Tap("OK");
        Answer(call, reply);
        for (const auto& tap : taps) Tap(tap);
        Play(1);
    }
};

TEST_F(FoalBirthPresenterTest, FromTheMatingToTheStableAlsoWhenEachRequestFailsOnce)
{
    Photograph("breeding/1 zoom");
    Tap("CopulationButton");
    Hear(2);
    Photograph("breeding/2 sires");
    // The tap on "2" picks the sire by his id. Both parents have ノンビリシズク as father here, so the
    // pair is related.
    Ask("PUT b/p", R"({"bs": "040201044", "n": "イナズマドロン", "il": [
            {"id": 1, "p": "s", "n": "イナズマドロン"}, {"id": 2, "p": "b", "n": "サクラ"}, {"id": 3, "p": "ss", "n": "ノンビリシズク"},
            {"id": 4, "p": "bs", "n": "ノンビリシズク"}]})", {"2"});
    Photograph("breeding/3 pair");
    Hear(1);
    // The taps start the mating, decline a drug and confirm. Energy drops from 300 to 200, and the
    // unborn foal arrives as racer 9 with "cli" 16.
    Ask("POST b/b", R"({"sur": {"id": 2, "en": 200}, "ui": [], "vc": {"id": 1}, "urs": [], "urif": [],
            "ur": {"id": 9, "n": "サクラの子", "cli": 16, "se": 2, "bgt": 38, "ri": 8, "gsi": 1, "hi": 2, "ci1": 1, "ci2": 3, "eyi": 1, "ebi": 1,
                   "ni": 1, "mi": 1, "cpi": 1, "sii": 2, "bi": 1, "sirn": "イナズマドロン", "brmn": "サクラ"},
            "urph": [{"id": 4, "fi": 9, "n": "サクラの子", "se": 2, "hi": 2, "ri": 8, "ci1": 1, "ci2": 3, "sii": 2, "sn": "イナズマドロン", "bi": 1,
                      "bn": "サクラ", "bsn": "ノンビリヤ", "pgt": 27}]})", {"子作りする", "いいえ", "はい"});
    Play(1.5);
    Photograph("breeding/4 mating");
    Tap("OK");
    Hear(1);
    EXPECT_TRUE(Sees("ChildBirthCountDown"));
    Photograph("breeding/5 pregnant");

    Tap("もどる");
    Hear(2);
    // Jumps straight to the birth: conceived in month 27, due in 27 + 11 = 38, which is also the
    // foal's "bgt".
    Ask("POST u/m", R"({"u": {"id": 1, "egt": 38, "ap": 7}, "ur": [], "urw": [], "rtr": []})", {"次の月へ"});
    Photograph("breeding/6 birth");
    Play(7);
    Touch();
    Tap("OK");
    Hear(1);
    Photograph("breeding/7 name");
    // Leaving the proposals without choosing one must lead back to the name field.
    Tap("ChangeNameButton");
    Tap("もどる");
    Tap("NameInputField");
    Type("あさつゆ");
    Ask("PUT ur/9/n", R"({"u": {"id": 1}, "ur": {"id": 9, "n": "アサツユ", "cli": 10}, "urph": [{"id": 4, "n": "アサツユ"}]})",
        {"この名前にする", "はい"});
    Touch();
    Hear(5);
    Play(8); Photograph("breeding/8 foal");
    EXPECT_EQ(UserRacerModel::Get()->FindById(9)->Name(), "アサツユ");
    EXPECT_TRUE(Sees("StableCountDownButton"));

    Tap("もどる");
    Hear(2);
    // Month 70 makes the foal 70 - 38 = 32 months old, and the countdown has given way to the
    // button for the stable.
    Answer("POST u/m", R"({"u": {"id": 1, "egt": 70, "ap": 7}, "ur": [], "urw": [], "rtr": []})");
    Tap("次の月へ");
    Hear(5);
    FlyTo(9);
    Photograph("breeding/9 grown");
    Ask("PUT ur/9/tr", R"({"u": {"id": 1, "tgr": 1}, "ur": {"id": 9, "cli": 1}})", {"StableButton", "はい"});
    Hear(5);
    Photograph("breeding/10 stable");
    EXPECT_TRUE(Sees("TrainingButton"));
}
