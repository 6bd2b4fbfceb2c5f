/*
 * Turns the ring of slugs with flicks and the next button, and reads the name in front after the
 * moves. The fixture opens the screen with the farmer still talking, so a test must close his
 * window before the slugs react. The last test sends a refused choice a second time.
 */
#include "tutorial/TutorialSelectSlugPresenter.h"

#include "data/UserModel.h"
#include "engine/Input.h"
#include "store/master/MasterBaseRacerModel.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"

struct TutorialSelectSlugPresenterTest : GameTest {
    TutorialSelectSlugPresenterTest()
    {
        Have<UserModel>(R"([{"id": 1, "n": "ヴェルコ", "gs": 9}])");
        TutorialView().CreateFirstRacerUI();
        Play(1);
    }
    void Flick(float way)
    {
        auto& finger = app.service<Input>();
        finger.Press({320, 400});
        Play(0.1);
        finger.Release({320 + way, 400});
        Play(0.1);
    }
    std::string InFront() const { return app.Current().stage().Find("SlugName")->Get<Text>()->text; }
};

TEST_F(TutorialSelectSlugPresenterTest, AFlickBringsTheNextSlugToTheFront)
{
    constexpr float kLeft = -200, kRight = 200;
    Flick(kLeft);
    EXPECT_EQ(InFront(), "ツユノハシリ");  // ignored while the farmer talks
    CommentaryManager::Instance()->ShowWindow(false);

    const std::string first = InFront();
    Flick(kRight);
    const std::string third = InFront();
    Flick(kRight);  // ignored while the slugs are moving
    EXPECT_EQ(InFront(), third);
    Play(1);
    const auto slug = app.stage().Find("3");
    EXPECT_NEAR(slug->WorldPosition().x, 0, 0.01f);
    EXPECT_LT(slug->WorldPosition().z, 0);
    EXPECT_EQ(third, MasterBaseRacerModel::Get()->FindById(3)->Name());
    // Three flicks to the left lead once round the ring, back to the slug with id 3. The button
    // then goes on from it to the first.
    for (int i = 0; i < 3; ++i) {
        Flick(kLeft);
        Play(1);
    }
    EXPECT_EQ(InFront(), third);
    Tap("NextButton");
    EXPECT_EQ(InFront(), first);
}

TEST_F(TutorialSelectSlugPresenterTest, ARefusedChoiceCanBeMadeAgain)
{
    CommentaryManager::Instance()->ShowWindow(false);
    Refuse("POST t/p0");
    // The second round gets as far as a request only if the refusal leaves the buttons usable.
    for (int i = 0; i < 2; ++i) {
        Tap("この子にする");
        Tap("はい");
        Tap("OK");
    }
    EXPECT_EQ(server.asked.size(), 2u);
}
