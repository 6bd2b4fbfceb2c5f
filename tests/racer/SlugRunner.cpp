/*
 * Checks how a running slug is drawn, by counting pixels of a telltale colour in the left and
 * right halves of the picture. The fixture sets up one racer and a camera 14 m to its side. The
 * tests then move the camera or a neighbour, or change the figure, and compare the counts. Most
 * limits are ratios or differences, so small changes in the drawing do not matter.
 */
#include "racer/SlugRunner.h"

#include "engine/Templates.h"
#include "engine/draw/Display.h"
#include "engine/space/Camera.h"
#include "race/sim/GameRacerModel.h"
#include "racer/GameRacerView.h"
#include "support/GameTest.h"

// A red slug that runs to the right, seen from the side. Its head is 2 m ahead of its middle.
struct SlugRunnerTest : GameTest {
    SlugRunnerTest()
    {
        // Has to come before MakeRacer, which looks up entrant 5.
        Have<GameRacerModel>(R"([{"id": 5, "rt": "pc", "cnst": 1, "gsi": 6, "ci1": 3, "ci2": 3}])");
        app.service<Display>();
        racer = MakeRacer();
        camera = Object::Make("Camera")->Add<Camera>();
        camera->Host()->SetPosition({0, 1.5f, -14});
    }
    static Handle<Object> MakeRacer()
    {
        // The figure is the first child of the racer, and the tests reach it with Child(0).
        // Position and direction belong to the parent.
        const auto racer = Object::Make("Racer");
        const auto slug = Templates::Load("Slugs/Prefabs/RacerSlug")->Clone(racer);
        GameRacerView::InitializeRacerAppearance(slug, GameRacerModel::Get()->FindById(5));
        slug->Get<SlugRunner>()->nose = 2;
        racer->SetEulerAngles({0, 180, 0});
        return racer;
    }
    // The number of pixels of that colour in the left and in the right half of the picture.
    std::pair<int, int> Count(Color color)
    {
        // Draws a new picture first, so that changes made just before the call are in it.
        Play(0.1);
        const Frame& frame = app.service<Display>().frame();
        // Both numbers start at zero, since the pair initialises its members.
        std::pair<int, int> seen;
        for (int y = 0; y < frame.Height(); ++y)
            for (int x = 0; x < frame.Width(); ++x)
                if (frame.At(x, y) == color) ++(x < frame.Width() / 2 ? seen.first : seen.second);
        return seen;
    }

    Handle<Object> racer;
    Handle<Camera> camera;
};

TEST_F(SlugRunnerTest, ItLooksWhereItGoesFromBothSidesOfTheTrack)
{
    constexpr Color kEye = Color::Rgb(0x2f2008);
    // The slug runs to the right, so its eyes belong in the right half. The factor of four leaves
    // room for a few pixels of this colour elsewhere.
    const auto [behind, ahead] = Count(kEye);
    EXPECT_GT(ahead, 4 * behind);

    camera->Host()->SetPosition({0, 1.5f, 14});
    camera->Host()->SetEulerAngles({0, 180, 0});
    // Seen from the other side the same slug runs to the left. The names are therefore swapped:
    // the left half is now the one ahead.
    const auto [aheadFromThere, behindFromThere] = Count(kEye);
    EXPECT_GT(aheadFromThere, 4 * behindFromThere);

    // From the front, its face is visible.
    camera->Host()->SetPosition({14, 1.5f, 0});
    camera->Host()->SetEulerAngles({0, 270, 0});
    const auto [left, right] = Count(kEye);
    // The face may lie across the middle here, so both halves are added. A quarter of what is seen
    // from the side is enough.
    EXPECT_GT(left + right, ahead / 4);
}

TEST_F(SlugRunnerTest, TheJockeyBesideItSitsOnIt)
{
    const Color cloth = Color::Rgb(0xfffaea);  // the jockey's trousers
    // The slug alone may already have pixels of this colour, so later counts are compared with
    // these and not with zero.
    const auto [left, right] = Count(cloth);
    // The jockey is a child of the racer, next to the figure and not below it. He has to appear on
    // it nevertheless, and vanish from the picture when switched off.
    const auto jockey = Object::Make("Jockey", racer);
    jockey->Add<Jockey>();
    EXPECT_GT(Count(cloth).first, left + 50);
    jockey->SetActive(false);
    EXPECT_EQ(Count(cloth).first, left);
    EXPECT_EQ(right, Count(cloth).second);
}

TEST_F(SlugRunnerTest, WhoRunsNearerToTheCameraCoversTheOther)
{
    const Color halo = Color::Rgb(0xfbea8b);
    // Only this slug has the halo, so the count tells how much of it the neighbour leaves visible.
    racer->Child(0)->Get<SlugRunner>()->halo = halo;
    const auto neighbour = MakeRacer();
    const auto seen = [&](float outward) {
        neighbour->SetPosition({0, 0, outward});
        const auto [left, right] = Count(halo);
        return left + right;
    };
    // The camera is at z -14, so a negative z brings the neighbour nearer to it, in front of the
    // slug with the halo.
    const int covered = seen(-1.6f);
    EXPECT_GT(seen(1.6f), 3 * covered);
}

TEST_F(SlugRunnerTest, NobodyRunsBeforeTheOneWhoseSkillIsShown)
{
    const Color halo = Color::Rgb(0xfbea8b);
    const auto neighbour = MakeRacer();
    // Here the neighbour wears the halo, because the question is whether the neighbour itself is
    // drawn.
    neighbour->Child(0)->Get<SlugRunner>()->halo = halo;
    racer->Child(0)->Find("SkillEffect")->SetActive(true);
    neighbour->SetPosition({1, 0, 1.2f});
    EXPECT_NE(Count(halo), std::pair(0, 0));
    // Shifted by 1, it stands before the other and must not be drawn at all, not even the part
    // that covers nothing.
    neighbour->SetPosition({1, 0, -1.2f});
    EXPECT_EQ(Count(halo), std::pair(0, 0));
}

TEST_F(SlugRunnerTest, AWearyOneSweats)
{
    const Color sweat = Color::Rgb(0x9fd0f0);
    EXPECT_EQ(Count(sweat), std::pair(0, 0));
    racer->Child(0)->Get<SlugRunner>()->weariness = 1;
    // The drops need time to appear. They are expected on the right, where the head is.
    Play(1);
    EXPECT_GT(Count(sweat).second, 20);
}
