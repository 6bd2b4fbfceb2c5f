/*
 * Opens dialogs and checks which answers reach the subscribers, which of them close the window,
 * and how bright the screen is meanwhile. An answer is reported whether or not it closes the
 * dialog; the CloseWindowBy calls name the one that does.
 */
#include "ui/AlertDialog.h"

#include "engine/draw/Display.h"
#include "framework/DebugTools.h"
#include "framework/state/GlobalValue.h"
#include "support/GameTest.h"
#include "ui/CommonView.h"
#include "ui/FadeManager.h"

struct AlertDialogTest : GameTest {
    AlertDialogTest() { Play(0.1); }

    // Opens a dialog, and records its answers in `answers`, such as "yes no ".
    Handle<AlertDialog> Ask(bool activeOkButton)
    {
        const auto dialog = CommonView::CreateSystemWindow("出走しますか？", activeOkButton);
        dialog->OnClickYesEvent.Subscribe(dialog, [this] { answers += "yes "; });
        dialog->OnClickNoEvent.Subscribe(dialog, [this] { answers += "no "; });
        dialog->OnClickOkEvent.Subscribe(dialog, [this] { answers += "ok "; });
        return dialog;
    }

    std::string answers;
};

TEST_F(AlertDialogTest, AnAnswerClosesOnlyWhatWasToldTo)
{
    const auto question = Ask(false);
    question->CloseWindowByNo();
    EXPECT_FALSE(Sees("OkButton"));
    // Yes was not named as a closing answer, so the button stays and can be tapped twice.
    Tap("はい");
    Tap("はい");
    EXPECT_TRUE(question->IsClickTypeYes());
    EXPECT_TRUE(GlobalValue::_isSystemWindowShown);
    Tap("いいえ");
    EXPECT_FALSE(question);
    EXPECT_FALSE(GlobalValue::_isSystemWindowShown);
    EXPECT_EQ(answers, "yes yes no ");
}

TEST_F(AlertDialogTest, TheBackKeyIsOkOrNo)
{
    const auto message = Ask(true);
    message->CloseWindowByOk();
    FadeManager::Instance()->ExecuteFadeOut();
    Play(0.5);
    Back();
    EXPECT_EQ(answers, "");  // the screen is still dark
    FadeManager::Instance()->ExecuteFadeIn(0.2f);
    Play(0.5);
    Back();
    EXPECT_FALSE(message);

    Ask(false);
    Back();
    // The window has had its answer, so this press must not add a second no.
    Back();
    EXPECT_EQ(answers, "ok no ");
}

TEST_F(AlertDialogTest, TheScreenDoesNotFlashBetweenTwo)
{
    auto& display = app.service<Display>();
    display.SetMeadow(Sprite("worlds/meadow"));
    // The green of one pixel near the left edge stands for the brightness of the background.
    const auto light = [&] { return display.frame().At(20, 1100).g; };
    Play(0.1);
    const auto inTheOpen = light();
    Ask(true)->CloseWindowByOk();
    Play(1);
    const auto behindIt = light();
    Tap("OK");
    auto brightest = behindIt;
    for (int frame = 0; frame < 30; ++frame) {
        // The next dialog opens three frames after the first was answered. Sampling after every
        // tick catches even a single bright frame in between.
        if (frame == 3) Ask(true)->CloseWindowByOk();
        app.Tick(1 / 60.0);
        brightest = std::max(brightest, light());
    }
    EXPECT_LT(brightest - behindIt, (inTheOpen - behindIt) / 4);
    Tap("OK");
    Play(0.5);
    EXPECT_EQ(light(), inTheOpen);
}

TEST_F(AlertDialogTest, AnErrorLightsUpTheScreenAgain)
{
    FadeManager::Instance()->ExecuteFadeOut();
    Play(0.5);
    std::string report;
    for (int i = 0; i < 9000; ++i) report += "あ";
    DebugManager::CreateErrorWindow(report);  // as RaceResultModel does
    const auto window = app.stage().Find("ErrorMessage");
    // size() counts bytes, and あ takes three of them in UTF-8. The report must therefore be cut
    // after 8000 characters, which are 24000 bytes, and not after 8000 bytes.
    EXPECT_EQ(window->Get<Text>()->text.size(), 8000 * std::string("あ").size());
    Tap("OK");
    Play(0.5);
    EXPECT_FALSE(window);
    EXPECT_FALSE(FadeManager::IsFading().Value());
}
