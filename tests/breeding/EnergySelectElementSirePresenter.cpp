/*
 * Plays an energy recovery from the choice of the receiver to the return to the garden. Sire 1
 * receives, sires 2 and 3 give, and the icons are tapped by racer id. The choices live in
 * GlobalValue, so the destructor resets them for later tests. The server refuses the first
 * attempt, and the second must work without choosing again.
 */
#include "breeding/EnergySelectElementSirePresenter.h"

#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/ui/Text.h"
#include "framework/state/GlobalValue.h"
#include "support/GameTest.h"
#include "ways/WorldLevelManager.h"

struct EnergySelectElementSirePresenterTest : GameTest {
    EnergySelectElementSirePresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 30, "gi": 2, "si": 1, "gct": 20, "sct": 20, "ap": 8}])");
        Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 1000}])");
        Have<UserRacerModel>(R"([
            {"id": 1, "n": "イナズマ", "cli": 13, "se": 1, "ri": 3, "en": 50, "hi": 1, "ci1": 5, "ci2": 5, "eyi": 1, "ebi": 2, "ni": 2, "mi": 1, "cpi": 4},
            {"id": 2, "n": "ゴロゴロウ", "cli": 13, "se": 1, "ri": 5, "en": 200, "hi": 1, "ci1": 6, "ci2": 6, "eyi": 3, "ebi": 2, "ni": 1, "mi": 3, "cpi": 1},
            {"id": 3, "n": "ドロン", "cli": 13, "se": 1, "ri": 1, "en": 0, "hi": 2, "ci1": 4, "ci2": 4, "eyi": 6, "ebi": 3, "ni": 1, "mi": 2, "cpi": 1}])");
        WorldLevelManager::Instance()->ExecuteLoadGarden();
        Play(3);
        CommonView::CreateEnergyRecovery();
    }
    ~EnergySelectElementSirePresenterTest() override { GlobalValue::ResetEnergyRecoveryParameters(); }

    // Two messages cover the list when it opens; they have to go before an icon can be tapped.
    void Read()
    {
        Touch();
        Touch();
    }
};

TEST_F(EnergySelectElementSirePresenterTest, TwoSiresGiveTheirsToAThird)
{
    Read();
    Photograph("breeding/energy 1");
    Tap("1");
    Read();
    Tap("OK");
    Tap("SirePlace1");
    Tap("2");
    Tap("3");
    Photograph("breeding/energy 2");
    // The receiver is not offered as a giver to himself.
    EXPECT_FALSE(Sees("1"));
    Tap("決定");
    Photograph("breeding/energy 3");

    const std::string call = "POST ur/1/re";
    Refuse(call);
    Tap("回復する");
    Photograph("breeding/energy 4");
    Tap("はい");
    Tap("OK");
    // Replaces the refusal for the same call, so it has to come before the second attempt.
    Answer(call, R"({"ruri": [{"id": 2}, {"id": 3}], "ur": {"id": 1, "en": 243}, "ui": [{"id": 1, "qty": 900}]})");
    Tap("回復する");
    Tap("はい");
    Play(3);
    Photograph("breeding/energy 5");
    // 243 are two full gauges and 43 percent of a third.
    EXPECT_TRUE(Sees("43%"));
    Tap("OK");
    Play(3);
    EXPECT_TRUE(Sees("次の月へ"));
}
