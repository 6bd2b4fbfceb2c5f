/*
 * Opens small templates written as strings and checks one part in each test: places on a ring, the
 * touch area of a button, the height of a field, a shared alpha and an animation event. Parts that
 * do their work in a frame are played for a moment before the test looks at them.
 */
#include "engine/animation/Animator.h"
#include "engine/draw/World.h"
#include "engine/ui/Button.h"
#include "engine/ui/Screen.h"
#include "engine/ui/Text.h"
#include "support/TemplateTest.h"
#include "ui/AnimationRelays.h"
#include "ui/SimpleCircleLayoutGroup.h"

// The small parts that templates carry.

struct TemplatePartsTest : TemplateTest {};

TEST_F(TemplatePartsTest, RingsBeginWithTheFirst)
{
    const auto ring = Open(R"(<object component="Circle" _radius="2" position="1 5 0">
        <object name="b"/><object name="a"/><object name="c"/></object>)");
    // Ordered by name, not as written: a stands first, at -z, and the others follow 120 degrees
    // apart. With radius 2 that is 2 * sin 120 = 1.732 to the side.
    const struct { const char* name; Vector3 place; } places[] = {
        {"a", {1, 5, -2}}, {"b", {1 + 1.7320508f, 5, 1}}, {"c", {1 - 1.7320508f, 5, 1}}};
    for (const auto& [name, place] : places)
        for (int axis = 0; axis < 3; ++axis)
            EXPECT_NEAR(ring->Find(name)->WorldPosition()[axis], place[axis], 1e-5f) << name;

    const auto canvas = Open(R"(<canvas><panel component="SimpleCircleLayoutGroup">
        <each of="1 2 3 4 5 6 7"><panel name="{}" width="10" height="10"/></each></panel></canvas>)");
    Play(0.1);
    // 360 / 7 is cut to 51 whole degrees, and 6 * 51 = 306. The radius is 100.
    const auto last = canvas->FindDescendant("7")->AnchoredPosition();  // at 306 degrees
    EXPECT_NEAR(last.x, 58.778525f, 1e-3f);
    EXPECT_NEAR(last.y, -80.901699f, 1e-3f);
}

TEST_F(TemplatePartsTest, ATouchCountsOnTheWholeArea)
{
    const auto canvas = Open(R"(<canvas><button name="Yes" component="CollisionGraphic" width="200" height="200">
        <image name="Icon" width="20" height="20"/></button></canvas>)");
    Play(0.1);
    // 90 left of the middle is well outside the icon, which is 20 wide, but within the button.
    EXPECT_EQ(Screen::Hit({320 - 90, 568})->Name(), "TargetCollisionGraphic");
    EXPECT_EQ(canvas->Find("Yes")->Clone(canvas)->ChildCount(), 2u);  // a copy gets no second target
}

TEST_F(TemplatePartsTest, ALetterGrowsWithItsLines)
{
    const auto canvas = Open(R"(<canvas><input component="VariableInputField" width="400" height="245" hasLines="yes">
        <text name="Text" font="20" lineHeight="30" breaksLines="yes"/></input></canvas>)");
    const auto field = canvas->Child(0), text = field->Find("Text");
    // The order matters, as the field grows but does not shrink: 3 lines need 90 and stay at 245,
    // 10 need 300, 4 keep that, and 12 need 360.
    for (const auto& [lines, height] : {std::pair(3, 245), {10, 300}, {4, 300}, {12, 360}}) {
        text->Get<Text>()->text = std::string(lines - 1, '\n') + "a";
        Play(0.1);
        EXPECT_EQ(field->Size().y, height) << lines;
    }
}

TEST_F(TemplatePartsTest, WhatIsTaggedFadesTogether)
{
    const auto scene = Open(R"(<object component="childAlphaControl" _color="#ffffff40">
        <object name="Sign" tag="AlphaControl" component="Standee"/></object>)");
    Play(0.1);
    // The last two digits of the colour are its alpha: hex 40 is 64 of 255, about 0.25.
    EXPECT_NEAR(scene->Find("Sign")->Get<Standee>()->color.a, 0.25f, 0.01f);
}

TEST_F(TemplatePartsTest, AnimationEventsReachTheirSubscribers)
{
    const auto trainer = Object::Make("Trainer");
    int hits = 0;
    trainer->Add<TrainerEventTrigger>()->_trainerHit.Subscribe(trainer, [&] { ++hits; });
    AnimationCall::Raise("TrainerHit", *trainer);
    // No frame is played, since Raise calls the subscriber at once.
    EXPECT_EQ(hits, 1);
}
