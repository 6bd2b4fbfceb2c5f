/*
 * Checks what a broodmare's close-up offers in which month and at which age. Open() stores a
 * player and one racer and builds the canvas on a cleared stage; Said() then collects the reply to
 * the mating button. The second test changes stored data under an open canvas and expects the
 * countdown to follow.
 */
#include "breeding/BroodmareZoomPresenter.h"

#include "data/UserRacerPregnancyHistoryModel.h"
#include "engine/ui/Text.h"
#include "racer/ZoomTest.h"
#include "ui/CommentaryManager.h"
#include "ui/LevelManager2.h"

struct BroodmareZoomPresenterTest : ZoomTest {
    // The birth month is counted back from the current one: month 123 and age 10 give 123 - 120 =
    // 3. The number in the canvas name is the racer's id.
    void Open(int elapsedMonths, int age)
    {
        LevelManager2::Instance()->ClearAllUI();
        Play(1.1);
        Have<UserModel>(R"([{"id": 1, "gi": 1, "si": 1, "egt": )" + std::to_string(elapsedMonths) + "}]");
        Have<UserRacerModel>(R"([{"id": 17, "n": "サクラ", "cli": 12, "bgt": )" + std::to_string(elapsedMonths - 12 * age) + "}]");
        CommonView::InstantiateRootObject("Prefabs/UI/Canvas - BroodmareZoom")->SetName("zoomui_17");
        Play(0.1);
    }
    // The beginning of the message that is shown; empty if there is none. Closes it.
    std::string Said()
    {
        if (!CommentaryManager::Instance()->IsShowWindow()) return "";
        const std::string words = App::Current().stage().Find("CommentWindow")->FindDescendant("CommentValue")->Get<Text>()->text;
        Touch();
        return words.substr(0, words.find_first_of("<\n"));
    }
};

TEST_F(BroodmareZoomPresenterTest, SheMatesInAprilUntilSheIsTen)
{
    // Month 0 is a January, so 123 % 12 = 3 is an April.
    constexpr int kFebruary = 121, kMarch = 122, kApril = 123, kJune = 125;
    const std::string onlyInApril = "子作りは ", tooOld = "サクラも ええ 年じゃ。", choice = "いま 子作りできる ";
    // At 11 the month still matters: February gets the answer about April, March and April the one
    // about age.
    const struct { int month, age; std::string answer; } cases[] = {
        {kFebruary, 11, onlyInApril}, {kMarch, 11, tooOld}, {kApril, 11, tooOld}, {kJune, 4, onlyInApril}, {kApril, 10, choice},
        {kApril, 2, choice}};
    for (const auto& [month, age, answer] : cases) {
        Open(month, age);
        Tap("CopulationButton");
        Play(1);
        EXPECT_EQ(Said(), answer) << month << ", " << age;
        EXPECT_EQ(Sees("牧場長の おすすめ"), answer == choice) << month << ", " << age;
        if (answer == choice) Tap("いいえ");
        Play(1);
        EXPECT_TRUE(Sees("CopulationButton")) << month << ", " << age;
    }
}

TEST_F(BroodmareZoomPresenterTest, ThenSheCountsTheMonths)
{
    Open(15, 5);
    Have<UserRacerModel>(R"([{"id": 9, "cli": 16}])");
    Have<UserRacerPregnancyHistoryModel>(R"([{"id": 1, "fi": 9, "bi": 17, "sn": "イナズマ", "pgt": 15}])");
    Play(0.1);
    // Conceived in month 15, due 11 months later in 26; month 25 therefore leaves one.
    EXPECT_TRUE(Sees("あ<space=-7>と11ヶ<space=-7>月"));
    EXPECT_FALSE(Sees("CopulationButton"));
    Have<UserModel>(R"({"id": 1, "egt": 25})");
    Play(0.1);
    EXPECT_TRUE(Sees("あ<space=-7>と1ヶ<space=-7>月"));
    Tap("ChildBirthCountDown");
    Play(1);
    EXPECT_EQ(Said(), "おなかの子の 父親は");
}
