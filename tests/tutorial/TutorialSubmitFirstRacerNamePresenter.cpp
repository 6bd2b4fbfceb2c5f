/*
 * Follows a name from the input field through the confirmation and the server's reply into the
 * model. On the way, a name of one letter is turned down and the field must still accept another.
 */
#include "tutorial/TutorialSubmitFirstRacerNamePresenter.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"

struct TutorialSubmitFirstRacerNamePresenterTest : GameTest {};

TEST_F(TutorialSubmitFirstRacerNamePresenterTest, HiraganaBecomesKatakana)
{
    Have<UserModel>(R"([{"id": 1, "n": "ヴェルコ", "gs": 10}])");
    Have<UserRacerModel>(R"([{"id": 5, "n": "ツユノハシリ", "cli": 10, "se": 1}])");
    Answer("PUT t/p1", R"({"ur": {"id": 5, "n": "アメノソラ"}, "u": {"id": 1, "gs": 11}})");
    TutorialView().CreateSubmitFirstRacerNameUI();
    Play(1);
    CommentaryManager::Instance()->ShowWindow(false);

    Tap("NameInputField");
    Type("あ");
    Tap("この名前にする");
    Tap("OK");  // the name is too short
    Tap("NameInputField");
    Type("あめのそら");
    Tap("この名前にする");
    Play(0.1);
    EXPECT_TRUE(Sees("<size=40>アメノソラ</size>\n\nこの名前で　よろしいですか？"));
    Tap("はい");
    Play(1);
    // One request for two attempts: the short name was stopped before it reached the server.
    EXPECT_EQ(server.asked.size(), 1u);
    EXPECT_EQ(UserRacerModel::Get()->First()->Name(), "アメノソラ");
    EXPECT_FALSE(Sees("NameChangeCanvas"));
    EXPECT_TRUE(Sees("NamedSlug"));
    Photograph("first-slug-named");
}
