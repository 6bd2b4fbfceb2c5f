/*
 * Runs coroutines that wait for a question or a message, and records when they go on. Run starts
 * one on the screen object, where it stands still in co_await until a tap brings the answer.
 */
#include "ui/Ask.h"

#include "support/GameTest.h"
#include "ui/CommentaryManager.h"

struct AskTest : GameTest {
    // Asks the question, and records the answer in `answers`.
    template <class Question>
    void Run(Question question)
    {
        StartRoutine(&*screen, [this, question]() -> Routine { answers += co_await question() ? "yes " : "no "; });
    }

    const Handle<Object> screen = Object::Make("screen");
    std::string answers;
};

TEST_F(AskTest, AnAnswerClosesTheWindowAndTheScreenGoesOn)
{
    Run([] { return AskYesNo("02050101", {"残飯"}); });
    Tap("はい");
    EXPECT_FALSE(CommentaryManager::Instance()->IsShowWindow());
    Run([] { return AskYesNoDialog("よろしいですか？"); });
    Tap("いいえ");
    EXPECT_EQ(answers, "yes no ");
    Play(0.1);
    EXPECT_FALSE(Sees("よろしいですか？"));
}

TEST_F(AskTest, WhatIsToldIsReadFirst)
{
    StartRoutine(&*screen, [this]() -> Routine {
        co_await Tell("02040101");
        answers += "heard ";
        co_await TellInDialog("完了しました。");
        answers += "read ";
    });
    Touch();
    EXPECT_EQ(answers, "");  // the first touch only completes the page
    Touch();
    Play(0.1);
    EXPECT_EQ(answers, "heard ");
    Tap("OK");
    Play(0.1);
    EXPECT_EQ(answers, "heard read ");

    // The :: is needed because the plain name would find the fixture's own Refuse, which turns
    // down a request. This one shows a message and returns false.
    EXPECT_FALSE(::Refuse("所有Ｇが足りません。"));
    Tap("OK");
    Play(0.1);
    EXPECT_FALSE(Sees("所有Ｇが足りません。"));
}
