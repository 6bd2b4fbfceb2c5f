#include "raceflow/RaceSelectPresenter.h"

#include "race/sim/GameRacerModel.h"
#include "raceflow/RaceEntryTest.h"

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
