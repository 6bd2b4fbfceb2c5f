/*
 * Takes slug 3 from the camp through the choice of partner and course to the training, and on to
 * the meal. One test runs four courses with a refused and an accepted request; the other two leave
 * the choice to the trainer, whose advice selects the training and has to be read before it can
 * begin.
 */
#include "care/TrainingPresenter.h"

#include <gmock/gmock.h>

#include "care/CareTest.h"

struct TrainingPresenterTest : CareTest {};

TEST_F(TrainingPresenterTest, EachCourseIsRunAndLeadsToTheMeal)
{
    const struct { const char *course, *partner, *request, *picture; } cases[] = {
        {"ConcreteButton", "RunningAloneButton", "POST ur/3/t/1", "training_concrete"},
        {"SoilButton", "RidingAreastButton", "POST ur/3/t/10", "training_soil"},
        {"BlockButton", "RidingAreastButton", "POST ur/3/t/16", "training_block"},
        {"GrooveButton", "RidingAreastButton", "POST ur/3/t/19", "training_groove"},
    };
    for (const auto& [course, partner, request, picture] : cases) {
        SCOPED_TRACE(course);
        // The reply of the case before left sp at 55 and itd true, so both go back.
        Have<UserRacerModel>(R"({"id": 3, "sp": 45, "itd": false})");
        GoToCamp();
        Tap("TrainingButton");
        Tap(partner);
        Tap(course);
        Refuse(request);
        Tap("調教する");
        Tap("OK");
        Photograph(std::string(picture) + "_menu");
        // The groove offers no easy effort to choose.
        EXPECT_EQ(Reaches("EasyButton"), std::string(course) != "GrooveButton");

        Answer(request, R"({"ur": {"id": 3, "sp": 55, "itd": true}, "u": {"id": 1, "ap": 7}})");
        Tap("調教する");
        Play(4.5);
        Photograph(picture);
        const auto rival = app.stage().Find("Namekuji_Train_Helper");
        // The groove is run with the same partner button as soil and block, yet no helper may be
        // seen there.
        EXPECT_EQ(rival && rival->IsActive(), std::string(course) == "SoilButton" || std::string(course) == "BlockButton");
        Listen();
        Play(2);
        // A card of the meal, so the scene has changed without a tap.
        EXPECT_TRUE(Sees("公園の水"));
    }
}

TEST_F(TrainingPresenterTest, TheTrainerChooses)
{
    Have<UserRacerModel>(R"({"id": 3, "w": 455})");
    GoToCamp();
    Tap("TrainingButton");
    Tap("RecommendTrainingButton");
    Play(3);
    // With w 455 against iw 450 the slug is 5 too heavy. TrainingAdvice picks the groove at 4
    // already, although speed is the worst here, and 19 is the groove's number in the requests
    // above.
    EXPECT_EQ(GlobalValue::selectTrainingId, 19);
    EXPECT_THAT(app.stage().Find("CommentValue")->Get<Text>()->text, testing::HasSubstr("側溝を"));
}

TEST_F(TrainingPresenterTest, HeIsHeardBeforeTheTrainingBegins)
{
    GoToCamp();
    Tap("TrainingButton");
    Tap("調教師に おまかせ");
    Play(0.5);
    Photograph("training_advice");
    // The button is out of reach while the advice is still open.
    EXPECT_FALSE(Reaches("調教する"));
    Listen();
    EXPECT_TRUE(Reaches("調教する"));
}
