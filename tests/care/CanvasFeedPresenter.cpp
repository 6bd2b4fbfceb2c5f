/*
 * Feeds slug 3 through the game's own screens: cards and answers are tapped, Refuse and Answer
 * play the server, and the outcome is read from the stage. CareTest supplies the save data and the
 * way to the meal. One test eats each meal to the end; the other two send no meal request and look
 * at the room in the list and at the weight preview.
 */
#include "care/CanvasFeedPresenter.h"

#include "care/CareTest.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Text.h"
#include "store/master/MasterItemModel.h"

struct CanvasFeedPresenterTest : CareTest {};

TEST_F(CanvasFeedPresenterTest, EachMealIsAskedForServedAndEaten)
{
    Have<UserItemModel>(R"([{"id": 1, "ii": 2, "igi": 2, "qty": 1000}, {"id": 2, "ii": 7, "igi": 7, "qty": 3}])");
    const struct { const char *card, *request, *picture; } cases[] = {
        {"公園の水", "POST ur/3/f/6", "meal_water"},
        {"残飯", "POST ur/3/f/7", "meal_swill"},
        {"上等な残飯", "POST ur/3/fv/8", "meal_better"},
        {"三つ星の残飯", "POST ur/3/fv/9", "meal_best"},
    };
    for (const auto& [card, request, picture] : cases) {
        SCOPED_TRACE(card);
        // The reply of the meal before left the slug at 450 kg, so the weight goes back to 440.
        Have<UserRacerModel>(R"({"id": 3, "w": 440})");
        GoToMeal();
        Tap(card);
        Tap("いいえ");
        // A failed request must leave the screen usable: after OK the same card is tapped again
        // without reloading the scene.
        Refuse(request);
        Tap(card);
        Tap("はい");
        Tap("OK");

        Answer(request, R"({"ur": {"id": 3, "w": 450}, "ui": [], "vc": {"id": 1, "p": 9, "f": 9}})");
        Tap(card);
        Play(1);
        Photograph("feed_question");
        Tap("はい");
        Play(3);
        Photograph(picture);
        // The reply already says 450, yet the text must open with the weight before the meal.
        EXPECT_TRUE(app.stage().Find("WeightValuetext")->Get<Text>()->text.starts_with("440kg"));
        EXPECT_EQ(app.stage().Find("AdultSlug")->Get<Animator>()->StateName(), "eating_start");
        const auto comment = app.stage().Find("CommentValue")->Get<Text>()->text;
        EXPECT_EQ(comment.find("飲んで") != comment.npos, std::string(card) == "公園の水") << comment;
        Listen();
        ArriveAtCamp();
    }
}

TEST_F(CanvasFeedPresenterTest, EveryFoodIsSeenWithoutScrolling)
{
    GoToMeal();
    for (const auto& food : MasterItemModel::Get()->FindAllFood())
        EXPECT_TRUE(Reaches(food->Name())) << food->Name() << " has no room in the list of Canvas - Feed.xml";
}

TEST_F(CanvasFeedPresenterTest, NobodyGetsHeavierThanTheScale)
{
    Have<UserRacerModel>(R"({"id": 3, "w": 540})");
    GoToMeal();
    // From 540 the weight may rise no further than 550 kg. The change is shown before はい, so no
    // reply has to be prepared.
    Tap("三つ星の残飯");
    Play(0.5);
    const auto change = app.stage().Find("WeightText")->Get<Text>()->text;
    EXPECT_TRUE(change.find("550kg") != change.npos) << change;
}
