/*
 * Checks the offer of a drink that EnoughActivePoint opens when the action points fall short. The
 * constructor and Own put the player's rows in place, Answer or Refuse sets the server's reply,
 * and then the tests tap through the windows. Drink follows the successful way up to fifty points,
 * and ExpectNothingLeft makes sure that no window or helper object stays on the stage.
 */
#include "home/ActionPointDrink.h"

#include "data/GameUserMissionModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "engine/Time.h"
#include "engine/device/Toast.h"
#include "support/GameTest.h"
#include "ui/CommonView.h"
#include "ui/DrevaltValidation.h"

// One of fifty action points is left, and a drink costs five gems.
struct ActionPointDrinkTest : GameTest {
    ActionPointDrinkTest()
    {
        Have<UserModel>(R"([{"id": 1, "ap": 1, "apt": ")" + Time::UtcNow().Text("yyyy-MM-dd HH:mm:ss") + R"("}])");
        UserModel::Player()->InitializeActionPoint();
        GameUserMissionModel::Get()->Initalize();
        CommonView::CreateUserInfoHeader();
    }
    void Own(int drinks, int gems)
    {
        Have<UserItemModel>(R"([{"id": 9, "ii": 13, "igi": 13, "qty": )" + std::to_string(drinks) + "}]");
        // The gems are spread over two fields whose sum counts: 5 gives 3 and 2, and 0 gives 3 and
        // -3.
        Have<UserVirtualCurrencyModel>(R"({"id": 1, "p": 3, "f": )" + std::to_string(gems - 3) + "}");
    }
    void Drink()
    {
        Play(1);
        EXPECT_TRUE(Sees("ApAnimation"));
        // The OK button comes between 2.4 and 4.4 seconds after the start. Even then the back key
        // only shows a notice, so the window has to be left by the button.
        Play(1.4);
        EXPECT_FALSE(Sees("OkButton"));
        Play(2);
        Back();
        EXPECT_EQ(Toast::Get().Shown(), "ここでバックキーは無効です。");
        Tap("OkButton");
        EXPECT_TRUE(Sees("50"));
        EXPECT_EQ(UserModel::Player()->ActivePoints(), 50);
    }
    void ExpectNothingLeft()
    {
        Play(0.1);
        for (const char* const part : {"Canvas - ConfirmApDrink", "Canvas - SystemWindow", "Canvas - CommentaryWindow"})
            EXPECT_FALSE(Sees(part)) << part;
        EXPECT_FALSE(app.stage().Find("EnoughActivePointBinder"));
    }
    static bool IsMissionCleared()
    {
        const auto mission = GameUserMissionModel::Get()->FindById(static_cast<int>(MissionEnum::UseDrink));
        return mission->MissionStatusType() == MissionStatusEnum::Cleared;
    }
};

TEST_F(ActionPointDrinkTest, AnOwnedDrinkIsOfferedFirst)
{
    Own(3, 100);
    Answer("POST u/r/ap", R"({"ui": [{"id": 9, "qty": 2}], "u": {"ap": 50}})");
    // One point covers a cost of 1 and opens nothing; a cost of 2 is refused and opens the offer.
    EXPECT_TRUE(DrevaltValidation::EnoughActivePoint(1));
    EXPECT_FALSE(Sees("ヤル気ドリンク"));
    EXPECT_FALSE(DrevaltValidation::EnoughActivePoint(2));
    Play(0.1);
    EXPECT_TRUE(Sees("3本所有"));
    Tap("YesButton");
    Drink();
    ExpectNothingLeft();
    EXPECT_TRUE(IsMissionCleared());
}

TEST_F(ActionPointDrinkTest, WithoutADrinkGemsBuyOne)
{
    Own(0, 5);
    Answer("POST u/r/apv", R"({"vc": {"id": 1, "p": 0, "f": 0}, "u": {"ap": 50}})");
    EXPECT_FALSE(DrevaltValidation::EnoughActivePoint(2));
    Play(0.1);
    EXPECT_TRUE(Sees("ヤル気ドリンクを購入して\n使用しますか？\nプルタブ 5個⇒<color=#d03f3d>0個</color>"));
    Tap("YesButton");
    Drink();
    ExpectNothingLeft();
    // The mission is cleared by an owned drink, as in the test above, but not by one that is
    // bought and used at once.
    EXPECT_FALSE(IsMissionCleared());
}

TEST_F(ActionPointDrinkTest, NothingIsLeftOfAnOfferThatCameToNothing)
{
    // error names the button that closes the message after a refused request, and is empty where
    // no such message follows. Four gems are one short of the price, so even a yes brings no
    // drink.
    const struct { const char* what; int drinks, gems; const char* answer; std::string error; } cases[] = {
        {"no drink", 1, 0, "NoButton", ""},   {"the server refuses", 1, 0, "YesButton", "OkButton"},
        {"nothing bought", 0, 5, "NoButton", ""}, {"it refuses to sell", 0, 5, "YesButton", "OkButton"},
        {"too few gems", 0, 4, "YesButton", ""},
    };
    for (const char* const request : {"POST u/r/ap", "POST u/r/apv"}) Refuse(request);
    for (const auto& [what, drinks, gems, answer, error] : cases) {
        SCOPED_TRACE(what);
        Own(drinks, gems);
        EXPECT_FALSE(DrevaltValidation::EnoughActivePoint(2));
        Tap(answer);
        if (!error.empty()) Tap(error);
        ExpectNothingLeft();
        EXPECT_EQ(UserModel::Player()->ActivePoints(), 1);
    }
}
