/*
 * Checks that a touch on the race confirmation canvas leads to the race canvas. The race is held
 * and entered first, and the server's answer is ready before the canvas is built.
 */
#include "raceflow/CanvasRaceConfirmPresenter.h"

#include "data/UserHoldRaceModel.h"
#include "raceflow/RaceEntryTest.h"
#include "raceflow/RaceField.h"
#include "ui/CommonView.h"

struct CanvasRaceConfirmPresenterTest : RaceEntryTest {};

TEST_F(CanvasRaceConfirmPresenterTest, ATouchStartsTheRace)
{
    Have<UserHoldRaceModel>("[" + HeldRace(420) + "]");
    RaceField::EnterHeldRace();
    Answer("PUT r/sr", R"({"ur": {"id": 3}})");
    CommonView::InstantiateStackObject("Prefabs/UI/Canvas - RaceConfirm", false, false);
    Play(0.5);
    Photograph("race-confirm");
    EXPECT_TRUE(Sees("1億1000万Ｇ"));
    Touch();
    Play(1);
    EXPECT_TRUE(app.stage().Find("Canvas - Race"));
}
