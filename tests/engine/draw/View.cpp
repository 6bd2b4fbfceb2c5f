/*
 * Paints small scenes through the engine and checks single pixels of the finished frame. The tests
 * make objects whose Painted scenery runs a lambda, play for 0.1 s and read colours back with At.
 * The expected places follow from the fixture's camera: its horizon lies at y = 568, and a metre
 * seen from d metres away measures 980 / d units.
 */
#include "engine/draw/View.h"

#include "engine/draw/Display.h"
#include "engine/draw/PostEffect.h"
#include "engine/draw/World.h"
#include "engine/space/Camera.h"
#include "support/TemplateTest.h"

namespace {
constexpr Color kRed = Color::Rgb(0xff0000), kGreen = Color::Rgb(0x00ff00), kBlue = Color::Rgb(0x0000ff);

// A camera 2 m above the ground, looking ahead. At a distance of 10 m, a metre is 98 units of the window.
struct ViewTest : TemplateTest {
    ViewTest()
    {
        app.service<Display>();
        camera = Object::Make("Camera")->Add<Camera>();
        camera->Host()->SetPosition({0, 2, -10});
    }
    std::string At(int x, int y) { return app.service<Display>().frame().At(x, y).Html(); }

    Handle<Camera> camera;
};

// Scenery that calls a function of the test.
struct Painted : Scenery {
    void Paint(View& view) const override { paint(view); }
    std::function<void(View&)> paint;
};

Figure Post(const std::string& key, Color color)
{
    return {key, {50, 100}, [=](Painter& painter) { painter.Fill({0, 0, 50, 100}, color); }};
}
}

TEST_F(ViewTest, TheGroundLiesBehindWhatStandsOnItFarthestFirst)
{
    // At z = 0 the distance is 10 m, so the ground is 2 * 98 = 196 units below the horizon and the
    // red post spans y 666 to 764. At 20 m the blue post spans 519 to 666, so 660 is still blue.
    // The post only 2 m away would cover both and must not appear.
    Object::Make("Course")->Add<Painted>()->paint = [](View& view) {
        view.Stand({0, 0, 0}, 1, Post("near", kRed));
        view.Stand({0, 0, 10}, 3, Post("far", kBlue));
        view.Stand({0, 0, -8}, 5, Post("in the way", kBlue));
        view.LayGround(kGreen);
        view.Lay({{-50, 0, -90}, {-1, 0, -90}, {-1, 0, 90}, {-50, 0, 90}}, kRed);  // partly behind the camera
    };
    Play(0.1);
    EXPECT_EQ(At(320, 560), kBlue.Html());
    EXPECT_EQ(At(320, 700), kRed.Html());
    EXPECT_EQ(At(320, 660), kBlue.Html());
    EXPECT_EQ(At(450, 580), kGreen.Html());
    EXPECT_EQ(At(20, 1130), kRed.Html());
    EXPECT_EQ(At(450, 560), "#000000");
}

TEST_F(ViewTest, AnEffectLiesOverWhatItsOwnCameraSees)
{
    Object::Make("Course")->Add<Painted>()->paint = [](View& view) { view.LayGround(kRed); };
    camera->Host()->Add<PostEffect>()->effect = kBlue;
    Play(0.1);
    EXPECT_EQ(At(320, 900), kBlue.Html());
    // The higher depth puts this camera's picture over the first one's, and the effect must not
    // reach it.
    Object::Make("Other")->Add<Camera>()->depth = 1;
    Play(0.1);
    EXPECT_EQ(At(320, 900), kRed.Html());
}

TEST_F(ViewTest, DistanceAndWeatherAreMixedIntoWhatIsThere)
{
    const auto rain = Object::Make("Rain")->Add<Backdrop>();
    rain->air = kBlue;
    rain->weather = kBlue.WithAlpha(0x80 / 255.0f);
    Object::Make("Course")->Add<Painted>()->paint = [](View& view) {
        view.LayGround(kRed);
        view.Stand({0, 0, 990}, 200, Post("far", kRed));
    };
    Play(0.1);
    // The weather covers 128/255 of the picture, so red keeps 127 (7f) and blue gets 128 (80). The
    // post 1000 m away is first mixed about half with the air, so its red is halved twice, to 40.
    EXPECT_EQ(At(450, 900), "#7f0080");
    EXPECT_EQ(At(320, 520), "#4000bf");
}

TEST_F(ViewTest, WhatHangsOnABoardGetsSmallerWithIt)
{
    const Figure halves{"halves", {100, 50}, [](Painter& painter) {
                            painter.Fill({0, 0, 50, 50}, kRed);
                            painter.Fill({50, 0, 50, 50}, kGreen);
                        }};
    // The board reaches from 10 to 30 m away. In perspective, its middle is not halfway between its ends.
    Object::Make("Board")->Add<Painted>()->paint = [&](View& view) { view.Hang({-3, 0, 0}, {3, 0, 20}, 2, halves); };
    // The board's ends appear at x = 26 and 418. Halfway between them is 222, but the board's
    // middle, 20 m away, appears at 320, and that is where red must turn to green.
    Play(0.1);
    EXPECT_EQ(At(40, 585), kRed.Html());
    EXPECT_EQ(At(300, 640), kRed.Html());
    EXPECT_EQ(At(340, 640), kGreen.Html());
    EXPECT_EQ(At(410, 600), kGreen.Html());
    EXPECT_EQ(At(410, 650), "#000000");
}

TEST_F(ViewTest, AScreenInTheWorldShowsWhatAnotherCameraSees)
{
    const auto second = Object::Make("Second")->Add<Camera>();
    second->SetEnabled(false);
    second->Host()->SetPosition({0, 2, 10});
    second->Host()->SetEulerAngles({0, 180, 0});
    bool isShown = false;
    Object::Make("Screen")->Add<Painted>()->paint = [&](View& view) {
        view.LayGround(isShown ? kBlue : kGreen);
        // The second camera sees this same scenery, so this lambda runs again inside World::Paint.
        // Without the flag it would call itself without end.
        if (isShown) return;
        view.Stand(10, [&] {
            isShown = true;
            World::Paint(view.painter, *second, {100, 300, 200, 100});
            isShown = false;
        });
    };
    Play(0.1);
    EXPECT_EQ(At(200, 380), kBlue.Html());
    EXPECT_EQ(At(200, 320), "#000000");
    EXPECT_EQ(At(400, 700), kGreen.Html());
}
