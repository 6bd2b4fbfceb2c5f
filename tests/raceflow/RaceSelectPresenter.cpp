/*
 * Tests the choice of a race, first along the whole way to the race card, then for races that
 * cannot be run. The constructor opens the selection, so each test starts on its first tab.
 */
#include "raceflow/RaceSelectPresenter.h"

#include "data/GameRaceCardModel.h"
#include "race/sim/GameRacerModel.h"
#include "raceflow/RaceEntryTest.h"
#include "store/master/MasterRaceCardModel.h"

struct RaceSelectPresenterTest : RaceEntryTest {
    RaceSelectPresenterTest()
    {
        RaceView::CreateRaceSelectUI();
        Play(0.5);
    }
};

TEST_F(RaceSelectPresenterTest, FromTheChoiceOfARaceToItsCard)
{
    Photograph("race-select");
    Tap("レース予定");
    Play(0.5);
    Photograph("race-schedule");
    Back();
    Tap("その他");
    Tap("出走");
    Tap("ほかの騎手");
    Play(0.5);
    Photograph("jockey-change");
    Tap("たのむ");
    Play(0.5);

    // The first try fails, and the same taps must work again once the server answers. That answer
    // brings the held race in `utsi`, from which the paddock is shown.
    Refuse("POST r/r");
    Tap("この騎手で出走");
    Tap("はい");
    Tap("OK");
    Answer("POST r/r", R"({"u": {"id": 1, "gs": 101, "ap": 6}, "ur": {"id": 3}, "urs": [], "aurs": [], "ui": [], "utsi": )" +
                           HeldRace(523) + "}");
    Tap("この騎手で出走");
    Tap("はい");
    Play(2);
    Photograph("jockey-hired");
    Tap("OK");
    Play(1.5);
    Photograph("paddock-title");
    Play(20);
    Photograph("paddock");
    Tap("スキップ");
    Play(2);
    Photograph("race-card-advice");
    Tap("逃げ");
    Play(2);
    Touch();
    Play(0.5);
    Photograph("race-card");
    EXPECT_EQ(GameRacerModel::Get()->FindPlayer()->Strategy(), StrategyEnum::Nige);
}

TEST_F(RaceSelectPresenterTest, ARaceIsRunOnceAMonthAndWithEnergy)
{
    // Names may contain line breaks, so the list is searched for the name on a single line.
    const auto isListed = [&](const auto& card) { return Sees(card->NameSingleLine()); };
    const auto cards = MasterRaceCardModel::Get()->FindPossibleRunRaceList();
    const auto recommended = *std::ranges::find_if(cards, isListed);
    Have<GameRaceCardModel>(R"([{"id": 1, "rci": )" + std::to_string(recommended->Id()) + "}]");
    Play(0.1);
    EXPECT_TRUE(Sees("出走ずみ"));
    // `Sees` compares the whole text, or 出走ずみ would match here too.
    EXPECT_FALSE(Sees("出走"));
    Tap("その他");
    Tap("オススメ");
    Play(0.1);
    // A race already run this month is no longer recommended when the tab is opened again.
    EXPECT_FALSE(isListed(recommended));

    // One `ap` is too little to enter, so the drink is offered before any jockey can be chosen.
    Have<UserModel>(R"([{"id": 1, "ap": 1}])");
    Have<UserItemModel>(R"([{"id": 9, "ii": 13, "igi": 13, "qty": 1}])");  // the player owns a drink, which is offered
    Tap("出走");
    Play(0.5);
    EXPECT_TRUE(Sees("Canvas - ConfirmApDrink"));
    EXPECT_FALSE(Sees("この騎手で出走"));
}
