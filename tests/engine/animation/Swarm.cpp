/*
 * Plays a swarm of particles in a small scene and judges it by how many pixels of the frame are
 * not black. The fixture writes and loads the scene, with the display made beforehand, and lets
 * the first 0.1 seconds pass. The tests then change the particles, the swarm or the camera and
 * count again.
 */
#include "engine/animation/Swarm.h"

#include "engine/animation/Particles.h"
#include "engine/draw/Display.h"
#include "engine/space/Camera.h"
#include "support/TemplateTest.h"

struct SwarmTest : TemplateTest {
    SwarmTest()
    {
        Write("Scenes/Air", R"(<scene><object component="Camera" position="0 0 -10"/>
            <object name="Petals" component="Particles Swarm" picture="none" colors="#ff0000" count="20" seconds="1"
                    duration="3" size="0.5" room="4 4 0" speed="0 -1 0"/></scene>)");
        app.service<Display>();
        app.stage().Load("Air");
        Play(0.1);
    }
    // Counts pixels, not particles: opaque black is the empty background.
    int Seen()
    {
        const Frame& frame = app.service<Display>().frame();
        return static_cast<int>(std::count_if(frame.Pixels(), frame.Pixels() + frame.Width() * frame.Height(),
                                              [](std::uint32_t pixel) { return pixel != 0xff000000; }));
    }
};

TEST_F(SwarmTest, TheyFlyAsLongAsTheirParticlesPlay)
{
    Play(1.5);
    const int many = Seen();
    // On average 100 pixels for each of the 20 particles.
    EXPECT_GT(many, 20 * 100);
    Play(1);
    EXPECT_LT(Seen(), many);  // shortly before the end no new ones appear, because they would vanish suddenly
    // 3.6 seconds have passed now, more than the duration of 3.
    Play(1);
    EXPECT_EQ(Seen(), 0);

    const auto petals = app.stage().Find("Petals")->Get<Particles>();
    petals->loops = true;
    petals->Play();
    Play(0.1);
    EXPECT_GT(Seen(), many / 2);  // a looping swarm is complete from the start
    Play(2);
    EXPECT_GT(Seen(), many / 2);
}

TEST_F(SwarmTest, WhatFluttersKeepsAwayFromTheEye)
{
    app.stage().Find("Petals")->Get<Swarm>()->flutters = true;
    Play(1);
    EXPECT_GT(Seen(), 0);
    // The petals were 10 away and are now 3 away, too near for fluttering ones to be shown.
    app.stage().FindComponent<Camera>()->Host()->SetWorldPosition({0, 0, -3});
    Play(0.1);
    EXPECT_EQ(Seen(), 0);
}
