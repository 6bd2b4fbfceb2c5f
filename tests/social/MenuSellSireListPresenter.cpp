/*
 * Sells sires from the list in the menu, up to ten at a time. Open fills the farm with sires of
 * given ranks, whose ids follow the order of the ranks, and shows the list. The tests then choose
 * by hand or by proposal, sell against prepared answers and check when the list closes.
 */
#include "social/MenuSellSireListPresenter.h"

#include "data/UserModel.h"
#include "framework/state/GlobalValue.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ways/MenuView.h"

struct MenuSellSireListPresenterTest : GameTest {
    MenuSellSireListPresenterTest() { Have<UserModel>(R"([{"id": 1, "gi": 1, "si": 1, "egt": 3}])"); }

    // Opens the list with one sire of each of these ranks. Their ids count from 1.
    void Open(const std::vector<int>& ranks)
    {
        for (int id = 1; const int rank : ranks) {
            // The id is counted up in the first of these, so look and eyes use the next one: sire
            // 1 gets look 3 and eyes 3. The remainders keep look from 1 to 8 and eyes from 1 to 6.
            const std::string number = std::to_string(id++), look = std::to_string(id % 8 + 1), eyes = std::to_string(id % 6 + 1);
            Have<UserRacerModel>(R"([{"id": )" + number + R"(, "cli": 13, "hi": 1, "en": 300, "ri": )" + std::to_string(rank) +
                                 R"(, "ci1": )" + look + R"(, "eyi": )" + eyes + R"(, "ebi": 2, "ni": 1, "mi": )" + eyes + "}]");
        }
        MenuView::CreateMenuSellSireList();
        Play(1);
        while (CommentaryManager::Instance()->IsShowWindow()) Touch();
        Play(0.5);
    }
};

// The highest ranks are proposed first, but none from A (7) on.
TEST_F(MenuSellSireListPresenterTest, TheLeastMissedAreProposed)
{
    Open({1, 7, 2, 6, 3, 5, 4, 1, 2, 3, 4, 5, 6});
    Tap("2");
    Tap("おまかせ");
    Play(0.5);
    Photograph("sires for sale");
    EXPECT_TRUE(Sees("10/10匹"));
    // Ranks fall from 6 to 2, and of two equal ones the lower id comes first. Sire 2, chosen by
    // hand but of rank 7, has been dropped; 1 and 8, of rank 1, find no more room.
    EXPECT_EQ(GlobalValue::_selectedMenuSireList, (std::vector{4, 13, 6, 12, 7, 11, 5, 10, 3, 9}));
    Tap("1");  // the eleventh is refused
    EXPECT_EQ(GlobalValue::_selectedMenuSireList.size(), 10u);
    Tap("えらび直す");
    Play(0.5);
    EXPECT_TRUE(Sees("0/10匹"));
}

TEST_F(MenuSellSireListPresenterTest, TheLastOneClosesTheSale)
{
    Open({1});
    Tap("1");
    Refuse("POST ur/s");
    Tap("売却する");
    Tap("はい");
    Tap("OK");
    Answer("POST ur/s", R"({"ur": [{"id": 1}], "ui": []})");
    Tap("売却する");
    Tap("はい");
    Tap("OK");
    Play(0.5);
    EXPECT_TRUE(Sees("売却できる父なめがいません。"));
    Tap("OK");
    Play(0.5);
    EXPECT_FALSE(Sees("父なめ売却"));
}

TEST_F(MenuSellSireListPresenterTest, WhoHasTooManyStays)
{
    // With 101 sires the back key only brings up a dialog. After one is sold, 100 are left and the
    // list can be closed.
    Open(std::vector(101, 1));
    Back();
    Play(0.5);
    Tap("OK");
    Tap("1");
    Answer("POST ur/s", R"({"ur": [{"id": 1}], "ui": []})");
    Tap("売却する");
    Tap("はい");
    Tap("OK");
    Tap("もどる");
    Play(0.5);
    EXPECT_FALSE(Sees("父なめ売却"));
}
