/*
 * Hangs a name plate on a bare object and compares its place on the screen with where that object
 * is. No race runs: the tests move the object themselves and let a short time pass so that the
 * plate follows. A second test watches the glow of the name.
 */
#include "race/presentation/RaceSlugNamePresenter.h"

#include "engine/Templates.h"
#include "race/presentation/RaceScreenTest.h"

struct RaceSlugNamePresenterTest : RaceScreenTest {};

TEST_F(RaceSlugNamePresenterTest, HangsOverTheSlugForEveryCamera)
{
    const auto slug = Object::Make("slug"), plate = Templates::Load("Prefabs/ForRaceScene/RaceSlugName")->Clone();
    plate->Get<RaceSlugNamePresenter>()->SetUp(slug);
    const auto camera = cameras->CurrentCamera->Host(), info = plate->FindDescendant("RacerInfo");
    // Straight in front of the object, so the plate must hang in the middle of the 640 wide
    // picture.
    camera->SetWorldPosition({0, 3, -20});
    Play(0.6);
    EXPECT_TRUE(Sees("イナズマドロン"));
    EXPECT_EQ(info->AnchoredPosition(), Vector2(320, 568));
    Photograph("race/name_plate");

    slug->SetWorldPosition({2, 0, 0});
    Play(0.1);
    EXPECT_GT(info->AnchoredPosition().x, 320);
    slug->SetWorldPosition({5.4f, 0, 0});  // at the edge, its name is still whole
    Play(0.1);
    EXPECT_TRUE(info->IsActive());
    // The position is the middle of the plate. Half its width from the edge, the plate just
    // touches it.
    EXPECT_EQ(info->AnchoredPosition().x, 640 - plate->FindDescendant("Plate")->Size().x / 2);
    slug->SetWorldPosition({0, 0, -30});  // behind the camera
    Play(0.1);
    EXPECT_FALSE(info->IsActive());
}

TEST_F(RaceSlugNamePresenterTest, GlowsWithoutAJump)
{
    const auto slug = Object::Make("slug"), plate = Templates::Load("Prefabs/ForRaceScene/RaceSlugName")->Clone();
    plate->Get<RaceSlugNamePresenter>()->SetUp(slug);
    const auto name = plate->FindDescendant("NameValue")->Get<Graphic>();
    Play(0.05);
    // Sixty samples, 0.05 s apart, follow the glow for three seconds. A pulse that started over
    // abruptly would show as a large step in alpha.
    for (int i = 0; i < 60; ++i) {
        const float before = name->color.a;
        Play(0.05);
        ASSERT_NEAR(name->color.a, before, 0.2) << i;
    }
}
