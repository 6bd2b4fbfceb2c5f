/*
 * Checks how a slug's figure gets its number, shape, colour and face from its rows, and how it
 * fades when it stands in front of another. The tests clone a template, pass it to the static
 * functions of GameRacerView and read the result from the skeleton's slots and the body's scale.
 * Dressing shows at once, while fading needs frames and therefore Play.
 */
#include "racer/GameRacerView.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/Templates.h"
#include "engine/animation/Skeleton.h"
#include "race/sim/GameRacerModel.h"
#include "racer/SlugFigure.h"
#include "support/GameTest.h"

struct GameRacerViewTest : GameTest {
    Handle<Object> Slug(float z = 0)
    {
        const auto slug = Templates::Load("Slugs/Prefabs/RacerSlug")->Clone();
        slug->SetPosition({0, 0, z});
        return slug;
    }
    static Handle<SkeletonSlot> Slot(Handle<Object> slug, const char* name)
    {
        return slug->Get<Skeleton>()->FindSlot(name);
    }
    static Vector2 Shape(Handle<Object> slug) { return slug->Find("Namekuji_Body")->Scale(); }
};

TEST_F(GameRacerViewTest, AnEntrantWearsItsNumberAndThePlayersOneItsOwnShape)
{
    // Entrant 12 refers to slug 70 by its ri. Both entrants have cnst 2 and gsi 6, but 12 takes
    // its shape from the player's own row with cnst 3, so the two shapes expected below differ.
    Have<UserRacerModel>(R"([{"id": 70, "cnst": 3, "gsi": 6, "eyi": 4}])");
    Have<GameRacerModel>(R"([{"id": 7, "rt": "pc", "cnst": 2, "gsi": 6, "cpi": 3, "ci1": 3, "ci2": 3, "eyi": 2},
                             {"id": 12, "rt": "h", "ri": 70, "cnst": 2, "gsi": 6}])");
    const auto rival = Slug(), own = Slug(), trained = Slug();
    GameRacerView::InitializeRacerAppearance(rival, GameRacerModel::Get()->FindById(7));
    GameRacerView::InitializeRacerAppearance(own, GameRacerModel::Get()->FindById(12));
    // Without an entrant there is no number to wear, so the slot must end up empty.
    GameRacerView::InitializeRacerAppearance(trained, nullptr, UserRacerModel::Get()->FindById(70));

    EXPECT_EQ(Slot(rival, "Zekken")->attachment, "Zekken07");
    EXPECT_EQ(Slot(own, "Zekken")->attachment, "Zekken12");
    EXPECT_EQ(Slot(trained, "Zekken")->attachment, "");
    EXPECT_EQ(Shape(rival), Vector2(1.09f, 1.25f));  // fat and big
    EXPECT_EQ(Shape(own), Vector2(1.13f, 1.04f));    // thin and big
    EXPECT_EQ(Slot(rival, "Namekuji_Body")->attachment, "namekuji_body_texture_3");
    EXPECT_EQ(Slot(rival, "Namekuji_Body")->color.Html(), "#d0605d");
    EXPECT_EQ(Slot(trained, "RightEye")->sprite.Name(), "right_eye_4");
}

TEST_F(GameRacerViewTest, TheYoungestHaveTheirColourOnly)
{
    Have<UserModel>(R"([{"id": 1, "egt": 60}])");
    // The month is 60, so class 10 is dressed at 24 months (60 - 36) but not yet at 23 (60 - 37).
    // Class 16 is not dressed even at 60 months. The last row asks for no face, which takes away
    // the eyes but not the pattern or the shape.
    const struct { int racerClass, birth; bool hasFace; bool isDressed; } cases[] = {
        {10, 37, true, false}, {10, 36, true, true}, {16, 0, true, false}, {5, 36, false, true}};
    for (const auto& [racerClass, birth, hasFace, isDressed] : cases) {
        Have<UserRacerModel>(R"([{"id": 5, "ci1": 1, "ci2": 1, "eyi": 3, "cpi": 2, "cnst": 1, "gsi": 6, "cli": )" +
                             std::to_string(racerClass) + R"(, "bgt": )" + std::to_string(birth) + "}]");
        // A new figure for each case, so that nothing put on in the case before can be mistaken
        // for a result.
        const auto slug = Slug();
        GameRacerView::InitializeSlugAppearance(slug, UserRacerModel::Get()->FindById(5), hasFace);
        EXPECT_EQ(Slot(slug, "Namekuji_Body")->color.Html(), "#ecda5e");
        EXPECT_EQ(Slot(slug, "Namekuji_Body")->attachment, isDressed ? "namekuji_body_texture_2" : "") << racerClass;
        EXPECT_EQ(Slot(slug, "LeftEye")->sprite.Name(), isDressed && hasFace ? "left_eye_3" : "") << racerClass;
        EXPECT_EQ(Shape(slug), isDressed ? Vector2(1.1f, 1.1f) : Vector2(1, 1)) << racerClass;
    }
}

TEST_F(GameRacerViewTest, WhoStandsBeforeTheTargetFadesAndLosesItsShadowAtOnce)
{
    // In this template the figure is a child of the root, so it is placed by its world position
    // and that child is what the fade functions get.
    const auto onFarm = [](float z) {
        const auto slug = Templates::Load("Slugs/Prefabs/FarmAdultSlug")->Clone()->Find("AdultSlug");
        slug->SetWorldPosition({0, 0, z});
        return slug;
    };
    // A smaller z counts as standing before the target. The slug beside it has the same z as the
    // target and must stay visible.
    const auto before = onFarm(1), target = onFarm(2), beside = onFarm(2);
    for (const auto& slug : {before, target, beside}) GameRacerView::SetSlugFade(slug, target);
    // No frame has passed yet: the shadow goes with the call itself, while the alpha is still 1
    // and sinks only during Play.
    EXPECT_FALSE(before->Get<SlugStandee>()->CastsShadow());
    EXPECT_EQ(Slot(before, "Mouth")->color.a, 1);
    Play(0.6);
    EXPECT_EQ(Slot(before, "Mouth")->color.a, 0);
    // The number's slot does not take part in the fade.
    EXPECT_EQ(Slot(before, "Zekken")->color.a, 1);
    EXPECT_EQ(Slot(beside, "Mouth")->color.a, 1);

    // Even an alpha as small as 0.01 brings the shadow back.
    GameRacerView::SetSlugAlpha(before, 0.01f);
    EXPECT_TRUE(before->Get<SlugStandee>()->CastsShadow());
    // With false the slug fades in again, although it still stands before the target.
    GameRacerView::SetSlugFade(before, target, false);
    Play(0.6);
    EXPECT_EQ(Slot(before, "Mouth")->color.a, 1);
}
