#include "race/scene/RaceGamePresenter.h"

#include "race/scene/RaceGameTest.h"

TEST_F(RaceGameTest, LeadsFromTheTitleBoardToTheResult)
{
    Enter({});
    GoToRace();
    PlayUntil(RaceStateEnum::Title);
    Play(2);
    Photograph("race-title");
    Touch();
    PlayUntil(RaceStateEnum::Ready);
    Play(1);
    Photograph("race-ready");
    PlayUntil(RaceStateEnum::Started);
    for (int i = 0; i < 30 && RaceStateProcessor::Value() == RaceStateEnum::Started; ++i) {
        Play(i < 3 ? 1 : 3);
        Photograph("race-" + std::to_string(i));
    }
    PlayUntil(RaceStateEnum::Replay);
    Play(1.5);
    Photograph("race-replay");
    PlayUntil(RaceStateEnum::ScoreBoard);
    Play(8);
    Photograph("race-board");
    Touch();
    PlayUntil(RaceStateEnum::End);
}
