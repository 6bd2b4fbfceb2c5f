/*
 * Walks through the trophy room with finger and tap: which cups stand there, what a touched cup
 * tells, how far the room can be dragged and where the exit leads. The constructor stores the race
 * records before it loads the room, since the cups are derived from them. Touches start from a
 * cup's place in the world and are turned into window positions, while drags are measured by the
 * movement of the camera.
 */
#include "home/TrophyRoomPresenter.h"

#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "engine/Input.h"
#include "engine/space/Camera.h"
#include "engine/ui/Screen.h"
#include "framework/state/GlobalValue.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

struct TrophyRoomPresenterTest : GameTest {
    TrophyRoomPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "gi": 1, "si": 1}])");
        // Race 420 was won twice and must give one cup with two wins. Race 519 was only a second
        // place and must give none.
        Have<UserRaceRecordModel>(R"([{"id": 1, "rci": 420, "ro": 1}, {"id": 2, "rci": 420, "ro": 1}, {"id": 3, "rci": 519, "ro": 2},
                                     {"id": 4, "rci": 1149, "ro": 1}, {"id": 5, "rci": 639, "ro": 1}])");
        WorldLevelManager::Instance()->ExecuteLoadExhibitionRoom();
        Play(2);
    }

    static Handle<Object> Trophy(const char* id) { return App::Current().stage().Find(std::string("Trophy_") + id); }
    // Drags the room, and returns how far it has moved, in units of the window.
    float Drag(float way)
    {
        const auto& camera = *Camera::Main()->Host();
        const float before = camera.WorldPosition().x;
        auto& finger = app.service<Input>();
        finger.Press({320, 600});
        Play(0.05);
        // The finger moves in ten small steps with frames in between, so the room can follow it as
        // it would a real drag.
        for (int step = 1; step <= 10; ++step) {
            finger.Move({320 + way * static_cast<float>(step) / 10, 600});
            Play(0.02);
        }
        finger.Release({320 + way, 600});
        Play(0.1);
        // The camera moves against the finger, hence before minus after. One unit of the world is
        // 300 of the window: a drag of 200 shifts the camera by about 0.67.
        return (before - camera.WorldPosition().x) * 300;
    }
    void Touch3D(Handle<Object> thing, float height = 0.2f)
    {
        const Vector3 place = Camera::Main()->WorldToScreen(thing->WorldPosition() + Vector3(0, height, 0));
        // The camera counts height from the bottom and the tap from the top, so y is turned over.
        TapAt({place.x, Screen::kSize.y - place.y});
        Play(0.5);
    }
};

TEST_F(TrophyRoomPresenterTest, AWonCupComesNearAndGoesBack)
{
    Photograph("trophies");
    EXPECT_TRUE(Trophy("420"));
    EXPECT_FALSE(Trophy("519"));  // this race was not won
    Touch3D(Trophy("420"));
    Play(1);
    Photograph("trophy");
    EXPECT_TRUE(Sees("なめなめ皐月賞"));
    EXPECT_TRUE(Sees("優勝 2 回"));
    Tap("OK");
    Play(0.5);
    EXPECT_FALSE(Sees("優勝 2 回"));
    EXPECT_TRUE(Trophy("420"));
}

TEST_F(TrophyRoomPresenterTest, EachCupIsTouchedWhereItStands)
{
    for (const auto& [id, title] : {std::pair{"420", "なめなめ皐月賞"}, {"639", "なめなめグランプリ"}})
        for (const float height : {0.02f, 0.5f}) {
            Touch3D(Trophy(id), height);
            Play(1);
            EXPECT_TRUE(Sees(title)) << height;
            Tap("OK");
            Play(0.5);
        }
    // Both dialogs are closed by now, so a text seen here could only come from this touch.
    Touch3D(Trophy("639"), -0.2f);  // the floor below it
    EXPECT_FALSE(Sees("優勝 1 回"));
}

TEST_F(TrophyRoomPresenterTest, TheWayOutLeadsToWhereThePlayerCameFrom)
{
    using enum GlobalValue::UiEnum;
    const struct { GlobalValue::PlaceEnum place; GlobalValue::UiEnum screen; const char *home, *seen; } cases[] = {
        {GlobalValue::PlaceEnum::GrassLand, None, "Canvas - Garden", "合宿所へ"},
        {GlobalValue::PlaceEnum::TrainingRoom, Mission, "Canvas - TrainingCamp", "Canvas - Mission"},
        {GlobalValue::PlaceEnum::GrassLand, OwnerInfo, "Canvas - Garden", "Canvas - MenuOwnerInfo"},
    };
    for (const auto& [place, screen, home, seen] : cases) {
        WorldLevelManager::Instance()->ExecuteLoadExhibitionRoom();
        Play(2);
        // Set after the room has loaded and before the tap, because the way out reads both values.
        // They are global, so the screen is reset after the loop.
        GlobalValue::_beforePlace = place;
        GlobalValue::_beforeUi = screen;
        Tap("もどる");
        Play(4);
        EXPECT_TRUE(App::Current().stage().Find(home)) << home;
        EXPECT_TRUE(Sees(seen)) << seen;
    }
    GlobalValue::_beforeUi = None;
}

TEST_F(TrophyRoomPresenterTest, TheRoomFollowsTheFingerToItsEnds)
{
    EXPECT_NEAR(Drag(200), 200, 1);
    // The room ends 345 from where it started: after 200 only 145 of these 300 are left. The next
    // two drags, 200 and 145 back, add up to the same 345.
    EXPECT_NEAR(Drag(300), 145, 1);
    EXPECT_NEAR(Drag(-200), -200, 1);
    EXPECT_NEAR(Drag(-145), -145, 1);
    Touch3D(Trophy("420"));
    // While a cup is shown close up, the room must not follow the finger.
    EXPECT_EQ(Drag(100), 0);
}
