/*
 * Sends a tap and the back key to a zoomed slug within one frame and checks that only the way back
 * is taken. Two slugs are stored, so that the arrow would have a neighbour to open as zoomui_2 if
 * the tap still counted.
 */
#include "home/WorldCameraControl.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/Input.h"
#include "engine/ui/Screen.h"
#include "framework/state/GlobalValue.h"
#include "support/GameTest.h"
#include "ways/WorldLevelManager.h"

struct WorldCameraControlTest : GameTest {
    WorldCameraControlTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 99, "gi": 1, "si": 2, "gct": 99, "sct": 99, "ap": 8}])");
        Have<UserRacerModel>(R"([{"id": 1, "cli": 2, "n": "サクラ"}, {"id": 2, "cli": 2, "n": "ウメ"}])");
    }
    ~WorldCameraControlTest() override { GlobalValue::selectedRacerId = 0; }
};

// On a slow computer, the back key and a tap can arrive in the same frame.
TEST_F(WorldCameraControlTest, WhoGoesBackDoesNothingElseWithTheSlug)
{
    for (const char* const button : {"RightButton", "TrainingButton"}) {
        WorldLevelManager::Instance()->ExecuteLoadTraining(UserRacerModel::Get()->FindById(1));
        Play(8);
        ASSERT_TRUE(Sees("zoomui_1"));
        auto& input = app.service<Input>();
        const Vector2 place = Screen::MiddleOf(*app.stage().Find(button));
        input.Press(place);
        input.PressKey(Key::Back);
        // Exactly one frame sees both the press and the key. Releasing them only afterwards
        // completes the tap while the camera is already on its way back.
        app.Tick(0.1);
        input.Release(place);
        input.ReleaseKey(Key::Back);
        Play(2);
        EXPECT_FALSE(Sees("zoomui_2") || Sees("Canvas - Training")) << button;
    }
}
