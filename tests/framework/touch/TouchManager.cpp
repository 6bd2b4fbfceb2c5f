/*
 * Plays touches in the middle of the screen and checks which streams of TouchManager and
 * ExCustomTrigger report them. The fixture sets up the tagged camera; Slide presses, waits and
 * releases on the app's Input, and the subscribers note what they hear in told or in a counter.
 */
#include "framework/touch/TouchManager.h"

#include "engine/Input.h"
#include "engine/space/BoxCollider.h"
#include "framework/touch/ExCustomTrigger.h"
#include "support/AppTest.h"

namespace {
struct TouchManagerTest : AppTest {
    TouchManagerTest()
    {
        camera->SetTag("MainCamera");
        camera->SetPosition({0, 0, -10});
        camera->Add<Camera>();
    }
    static Handle<Object> MakeSlug(Vector3 place)
    {
        const auto slug = Object::Make("slug");
        slug->SetPosition(place);
        slug->Add<BoxCollider>();
        return slug;
    }
    void Slide(Vector2 way)  // from the middle of the screen; y goes up
    {
        auto& input = app.service<Input>();
        input.Press({320, 568});
        Play(0.1);
        // The input's y goes down, so way.y is subtracted: an upward slide of 101 ends at 568 -
        // 101 = 467.
        input.Release({320 + way.x, 568 - way.y});
        Play(0.1);
    }

    const Handle<Object> camera = Object::Make("camera");
    std::string told;
};
}

TEST_F(TouchManagerTest, FlicksAreLongAndGoOneWay)
{
    const auto tell = [&](const char* what) { return [this, what] { told += what; }; };
    TouchManager::OnRightFlickAsObservable().Subscribe(camera, tell("right"));
    TouchManager::OnLeftFlickAsObservable().Subscribe(camera, tell("left"));
    TouchManager::OnUpFlickAsObservable().Subscribe(camera, tell("up"));
    TouchManager::OnDownFlickAsObservable().Subscribe(camera, tell("down"));
    TouchManager::OnTouchGameObjectAsObservable().Subscribe(camera, tell("slug"));
    MakeSlug({0, 0, 0});

    // A flick needs more than 100 along one axis and less along the other: 101 is enough, 100 is
    // not, and 150 by 150 has no direction. A touch may stray by about 11.3, as with {8, 8}, but
    // not by 12.7, as with {9, 9}.
    const struct { Vector2 way; std::string told; } cases[] = {
        {{101, 20}, "right"}, {{100, 0}, ""}, {{-150, 149}, "left"}, {{20, 101}, "up"}, {{20, -101}, "down"},
        {{150, 150}, ""}, {{60, 60}, ""}, {{8, 8}, "slug"}, {{9, 9}, ""},
    };
    for (const auto& [way, expected] : cases) {
        told.clear();
        Slide(way);
        EXPECT_EQ(told, expected) << way.x << ", " << way.y;
    }
}

TEST_F(TouchManagerTest, ATouchAlsoCountsForOthersOfItsName)
{
    const auto touched = MakeSlug({0, 0, 0}), other = MakeSlug({5, 0, 0});
    int count = 0;
    ExCustomTrigger::OnTouch3DGameObject(other).Subscribe(camera, [&](const Handle<Object>& slug) {
        EXPECT_EQ(slug, touched);
        ++count;
    });
    Slide({0, 0});
    Slide({0, 0});  // too soon to count
    EXPECT_EQ(count, 1);
    // Releases 0.2 seconds apart count once; after this pause the next one is 0.7 seconds behind
    // the last.
    Play(0.5);
    Slide({0, 0});
    EXPECT_EQ(count, 2);
    touched->SetName("snail");
    Play(0.5);
    Slide({0, 0});
    EXPECT_EQ(count, 2);
}
