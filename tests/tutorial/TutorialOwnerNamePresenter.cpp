#include "tutorial/TutorialOwnerNamePresenter.h"

#include "data/UserAccountModel.h"
#include "support/GameTest.h"

struct TutorialOwnerNamePresenterTest : GameTest {
    void Submit()
    {
        Tap("決定");
        Tap("はい");
        Tap("OK");
    }
};

// Who was given an account keeps it.
TEST_F(TutorialOwnerNamePresenterTest, AfterAFailureTheNextAttemptGoesOn)
{
    const std::string version = R"("at": "t", "c": {"b": "46721", "f": "false"})";
    TutorialView().CreateOwnerNameUI();
    Refuse("POST a");
    Submit();
    EXPECT_EQ(UserAccountModel::Count(), 0);
    Answer("POST a", "{" + version + R"(, "cc": "code"})");
    Refuse("POST a/l");
    Submit();
    Answer("POST a/l", "{" + version + R"(, "m": {"v": "1"}})");
    Refuse("POST t/s");
    Submit();

    std::string calls;
    for (const auto& request : server.asked) calls += request.address.substr(AppDefine::REQUEST_URI().size()) + " ";
    EXPECT_EQ(calls, "a a a/l a/l t/s ");
    EXPECT_TRUE(Sees("決定"));
}
