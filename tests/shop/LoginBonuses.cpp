/*
 * Shows the login calendars directly through CommonView and reads them to the end. The days come
 * from UserAccountModel: agreeing to the calendar of days in a row opens that of the total, if
 * there is one, and then the farmer talks. ListenAndAgree() handles one calendar; the talk after
 * it has to be touched away before the home is free.
 */
#include "data/UserAccountModel.h"
#include "engine/draw/Display.h"
#include "engine/ui/Text.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ui/CommonView.h"
#include "ui/LevelManager2.h"

struct LoginBonusesTest : GameTest {
    // Looks for a part of the text, for words in the middle of a longer speech. The named object
    // must be on the stage and have a Text.
    bool Says(const std::string& name, const std::string& words)
    {
        return app.stage().Find(name)->Get<Text>()->text.find(words) != std::string::npos;
    }
    void ListenAndAgree()
    {
        // The button comes only after the pages have been read. The limit stops the touches if it
        // never does.
        for (int pages = 0; pages < 9 && !Sees("OkButton"); ++pages) Touch();
        Tap("OkButton");
        Play(2);
    }
};

TEST_F(LoginBonusesTest, EachIsToldOnceAndTheHomeIsFreeAgain)
{
    Have<UserAccountModel>(R"([{"id": 0, "loginBonusContinuationId": 2, "loginBonusTotalId": 5}])");
    CommonView::CreateContinuationLoginBonus();
    Play(3);
    EXPECT_TRUE(Sees("2日目"));
    Photograph("shop/run_of_days");
    ListenAndAgree();
    EXPECT_TRUE(Sees("5日目"));
    Photograph("shop/log_ins");
    ListenAndAgree();
    EXPECT_TRUE(Says("CommentValue", "さがして みんさい"));  // the advice of the fifth day
    EXPECT_EQ(UserAccountModel::Get()->First()->LoginBonusTotalId(), 5);  // shown again if the game ends here
    while (CommentaryManager::Instance()->IsShowWindow()) Touch();
    EXPECT_FALSE(LevelManager2::Instance()->ExistChildInStackObject());
    EXPECT_EQ(UserAccountModel::Get()->First()->LoginBonusTotalId(), 0);
}

TEST_F(LoginBonusesTest, TheFarmStaysDarkBetweenThem)
{
    app.service<Display>().SetMeadow(Sprite("worlds/meadow"));
    // Both numbers are set, so that a second calendar follows the first.
    Have<UserAccountModel>(R"([{"id": 0, "loginBonusContinuationId": 2, "loginBonusTotalId": 5}])");
    CommonView::CreateContinuationLoginBonus();
    Play(3);
    while (!Sees("OkButton")) Touch();
    const auto light = [this] { return app.service<Display>().frame().At(620, 700).g; };
    // Measured before the tap, while the first calendar still darkens the meadow.
    const auto behindIt = light();
    Tap("OkButton");
    // Thirty ticks of a sixtieth make half a second. Each is checked, because a single bright
    // frame would be seen as a flash.
    for (int frame = 0; frame < 30; ++frame) {
        EXPECT_EQ(light(), behindIt) << frame;
        app.Tick(1 / 60.0);
    }
}

TEST_F(LoginBonusesTest, TheCalendarIsPutAwayAlsoWhenTheDiskIsFull)
{
    Have<UserAccountModel>(R"([{"id": 0, "loginBonusContinuationId": 2}])");
    // The account cannot be saved, but the calendar must not wait for that and block the farm.
    LeaveNoRoomFor("UserAccountEntity copy");
    CommonView::CreateContinuationLoginBonus();
    Play(3);
    ListenAndAgree();
    while (CommentaryManager::Instance()->IsShowWindow()) Touch();
    EXPECT_FALSE(LevelManager2::Instance()->ExistChildInStackObject());
}

// After 31 days in a row, the farmer must not speak of 3 days, although the presents repeat every week.
TEST_F(LoginBonusesTest, TheNumberOfDaysIsTrueAlsoAfterWeeks)
{
    // Day 31 is four weeks and 3 days, so it brings the same 150 as day 3. Day 8 begins the second
    // week with 100, and 98 is the last day of the fourteenth.
    const struct { int days; std::string gold; } cases[] = {{3, "お金 150"}, {8, "お金 100"}, {31, "お金 150"}, {98, "お金 500"}};
    for (const auto& [days, gold] : cases) {
        Have<UserAccountModel>(R"([{"id": 0, "loginBonusContinuationId": )" + std::to_string(days) + "}]");
        CommonView::CreateContinuationLoginBonus();
        Play(3);
        Photograph("shop/day_" + std::to_string(days));
        EXPECT_TRUE(Sees(std::to_string(days) + "日目"));
        EXPECT_TRUE(Says("GetItemText", gold)) << "day " << days;
        // Only the present may repeat; the words about day 3 must be missing on day 31.
        EXPECT_EQ(Says("CommentValue", "つづいたのう"), days == 3) << "day " << days;
        ListenAndAgree();
        while (CommentaryManager::Instance()->IsShowWindow()) Touch();
    }
}

TEST_F(LoginBonusesTest, TheCalendarHasNoDayBeforeTheFirstNorAfterTheLast)
{
    // Eight days are shown at a time. From day 1 they run up to 8, and at day 30 they start at 23;
    // the hidden ones are the neighbours on either side.
    const struct { int today; std::vector<std::string> shown, hidden; } days[] = {
        {1, {"1日目", "8日目"}, {"0日目", "9日目"}},
        {30, {"23日目", "30日目"}, {"22日目", "31日目"}},
    };
    for (const auto& [today, shown, hidden] : days) {
        Have<UserAccountModel>(R"([{"id": 0, "loginBonusTotalId": )" + std::to_string(today) + "}]");
        CommonView::CreateTotalLoginBonus();
        Play(3);
        for (const auto& day : shown) EXPECT_TRUE(Sees(day)) << day;
        for (const auto& day : hidden) EXPECT_FALSE(Sees(day)) << day;
        ListenAndAgree();
        while (CommentaryManager::Instance()->IsShowWindow()) Touch();
    }
}
