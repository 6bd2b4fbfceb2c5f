/*
 * Checks the list from which sires are picked, both for a mating and as givers of energy. Sires()
 * reads the icons in display order, so one string shows order and content together. The tests
 * change the stored racers under an open list and expect it to follow.
 */
#include "breeding/SireGridProperty.h"

#include "framework/state/GlobalValue.h"
#include "support/GameTest.h"
#include "ways/BreedView.h"
#include "ways/EnergyRecoveryView.h"

struct SireGridPropertyTest : GameTest {
    SireGridPropertyTest()
    {
        Have<UserRacerModel>(R"([
            {"id": 1, "n": "ア", "cli": 13, "ri": 3, "en": 300, "hi": 1}, {"id": 2, "n": "イ", "cli": 13, "ri": 8, "en": 9899, "hi": 1},
            {"id": 3, "n": "ウ", "cli": 15, "ri": 5, "en": 100, "hi": 1}, {"id": 4, "n": "エ", "cli": 14, "ri": 1, "en": 0, "hi": 1}])");
        Play(0.1);
    }
    ~SireGridPropertyTest() override { GlobalValue::ResetEnergyRecoveryParameters(); }

    // Plays a moment first, so that the list can catch up with changed data. The ids run together
    // without a separator, which is clear only while they have one digit.
    std::string Sires()
    {
        Play(0.1);
        std::string ids;
        const auto list = App::Current().stage().Find("SireListScrollView")->FindDescendant("Content");
        for (const auto& icon : list->Children()) ids += icon->Name();
        return ids;
    }
};

TEST_F(SireGridPropertyTest, ShowsThemInTheChosenOrder)
{
    BreedView::CreateBreedSireSelect();
    Play(2);
    Touch();
    // Agrees with "ri" in falling order: 8, 5, 3. Sorted by fewest matings, the energies 100, 300
    // and 9899 give 3, 1, 2.
    EXPECT_EQ(Sires(), "231");
    Tap("SortButton");
    Tap("回数が少ない順");
    EXPECT_EQ(Sires(), "312");
    Tap("OwnerButton");
    // Racer 4, with "cli" 14, has this tab to himself and can mate without limit despite his
    // energy of 0.
    EXPECT_EQ(Sires(), "4");
    EXPECT_TRUE(Sees("∞"));
    UserRacerModel::Get()->DeleteById(4);
    EXPECT_EQ(Sires(), "");
}

TEST_F(SireGridPropertyTest, AnEmptyTabTellsHowToFillIt)
{
    BreedView::CreateBreedSireSelect();
    Play(2);
    Touch();
    EXPECT_FALSE(Sees("Note"));
    UserRacerModel::Get()->DeleteAll();
    for (const char* tab : {"ListButton", "OwnerButton"}) {
        Tap(tab);
        Play(0.2);
        Photograph(std::string("no sires in ") + tab);
        EXPECT_TRUE(Sees("Note"));
    }
}

TEST_F(SireGridPropertyTest, ASireCannotHoldMoreThanItsFill)
{
    GlobalValue::_selectEnergyRecoveryBaseSireId = 2;
    EnergyRecoveryView::CreateEnergySelectElementSireList();
    // Racer 2 is the receiver, and 3 and 4 have another "cli" than 13.
    EXPECT_EQ(Sires(), "1");
    Tap("1");
    Play(0.5);
    EXPECT_TRUE(Sees("これ以上は回復出来ません。"));
    Tap("OK");
    EXPECT_TRUE(GlobalValue::_energyRecoveryElementOrderHolderList.empty());

    // At 9899 there was no room for the 300 of racer 1; at 100 there is. A second tap takes him
    // out again.
    Have<UserRacerModel>(R"([{"id": 2, "en": 100}])");
    Tap("1");
    EXPECT_EQ(GlobalValue::_energyRecoveryElementOrderHolderList, std::vector{1});
    Tap("1");
    EXPECT_TRUE(GlobalValue::_energyRecoveryElementOrderHolderList.empty());
}
