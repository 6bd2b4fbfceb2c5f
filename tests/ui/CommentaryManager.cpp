/*
 * Lets the advisor talk and checks his pages, wording, buttons, keys and portrait. Talk shows a
 * message and subscribes to the window's events, which add a word each to heard; the tests compare
 * that string to see which events came, how often and in what order. Text is written out over
 * time, so the length of a Play decides whether a page is still growing or complete. The wording
 * tests show one id repeatedly, and the portrait tests change the models before he speaks.
 */
#include "ui/CommentaryManager.h"

#include "data/UserModel.h"
#include "engine/ui/Screen.h"
#include "framework/enums/GameColor.h"
#include "framework/state/GlobalValue.h"
#include "race/sim/GameRacerModel.h"
#include "support/GameTest.h"
#include "ui/CommonView.h"

struct CommentaryManagerTest : GameTest {
    using Type = CommentaryWindowTypeEnum;

    void Talk(Type type, const std::string& id, const CommentaryManager::Texts& replace = {})
    {
        advisor->ShowWindow(type, id, replace);
        advisor->OnTouchScreenEvent().Subscribe(advisor, [this] { heard += "touch "; });
        advisor->OnClickOkEvent().Subscribe(advisor, [this] { heard += "ok "; });
        advisor->OnBackKeyEvent().Subscribe(advisor, [this] { heard += "back "; });
        advisor->OnClickYesEvent().Subscribe(advisor, [this] { heard += "yes "; });
        advisor->OnClickNoEvent().Subscribe(advisor, [this] { heard += "no "; });
    }
    std::string Said() const { return app.Current().stage().Find("CommentValue")->Get<Text>()->text; }

    const Handle<CommentaryManager> advisor = CommentaryManager::Instance();
    std::string heard;
};

TEST_F(CommentaryManagerTest, ATouchCompletesAPageAndTheNextOneTurnsIt)
{
    Talk(Type::WindowOnly, "01120104");
    Play(0.05);
    // After 0.05 seconds the page is still being written, so there is no arrow to turn it yet.
    EXPECT_FALSE(Sees("Arrow"));
    EXPECT_TRUE(Said().starts_with("父"));
    EXPECT_LT(app.stage().Find("FaceSpineValue")->Scale().y, 1);  // he nods as he begins
    Touch();
    Play(0.02);
    EXPECT_TRUE(Said().ends_with("子作りじゃ。"));
    EXPECT_TRUE(Sees("Arrow"));
    Touch();
    Play(3);
    EXPECT_TRUE(Said().starts_with("もう"));
    EXPECT_TRUE(Sees("CompleteArrow"));
    // Touches that complete or turn a page are not reported. The touch event comes when the last
    // page has been read.
    EXPECT_EQ(heard, "");
    Touch();
    Play(1);
    EXPECT_EQ(heard, "touch ");
    // This hides the window without ending the talk, so IsShowWindow stays true.
    advisor->VisibleWindow(false);
    EXPECT_FALSE(Sees("CommentValue"));
    EXPECT_TRUE(advisor->IsShowWindow());
}

TEST_F(CommentaryManagerTest, SaysTheSameInOtherWordsAlsoOnAnotherDay)
{
    const auto said = [this](Handle<CommentaryManager> whom) {
        whom->ShowWindow(Type::WindowOnly, "12");
        Play(5);
        return Said();
    };
    const std::string first = said(advisor);
    advisor->ShowWindow(false);
    advisor->Host()->Destroy();
    Play(0.1);
    // A new manager takes the place of the destroyed one. It must go on with other words, so the
    // position in the list of wordings cannot be kept in the object itself.
    const auto nextDay = Object::Make("CommentaryManager")->Add<CommentaryManager>();
    EXPECT_NE(said(nextDay), first);
    bool beginsAnew = false;
    // The list of wordings starts over at its end: within nine more messages the first one must
    // come back.
    for (int i = 0; i < 9 && !beginsAnew; ++i) beginsAnew = said(nextDay) == first;
    EXPECT_TRUE(beginsAnew);
}

// Enter does what a touch does while there is something to read: it turns the page and then ends
// the message. In a window with a question it must do nothing, neither in the ordinary one nor in
// the tutorial's.
TEST_F(CommentaryManagerTest, TheEnterKeyReadsOnButNeverSaysYes)
{
    const auto press = [this] {
        PressEnter();
        Play(0.6);
    };
    Talk(Type::WindowOnly, "01120104");
    Play(1);
    EXPECT_TRUE(Sees("Arrow"));
    press();
    EXPECT_TRUE(Sees("CompleteArrow"));
    press();
    EXPECT_EQ(heard, "touch ");

    advisor->ShowWindow(Type::YesNoButton, "02050101", {"残飯"});
    Play(1);
    press();
    EXPECT_EQ(heard, "touch ");  // yes must be a tap: it may cost something
    advisor->ShowTutorialYesNoWindow(Type::YesNoButton, "02050101", {"残飯"});
    // The tutorial's button is recorded as yes too, so an Enter that pressed it would show up in
    // heard.
    advisor->OnClickTutorialEvent().Subscribe(advisor, [this] { heard += "yes "; });
    Play(1);
    press();
    EXPECT_EQ(heard, "touch ");
}

TEST_F(CommentaryManagerTest, WhatIsSaidAgainHasOtherWords)
{
    std::set<std::string> births;
    for (int i = 0; i < 3; ++i) {
        Talk(Type::WindowOnly, "04110101", {"サクラ"});
        Play(3);
        births.insert(Said());
    }
    // A set drops duplicates, so it reaches three only if no wording was repeated.
    EXPECT_EQ(births.size(), 3u);
}

TEST_F(CommentaryManagerTest, AnAnswerTakesTapsUpToItsCorner)
{
    Talk(Type::YesNoButton, "02050101", {"残飯"});
    Touch();
    Play(3);
    const Vector2 size = app.stage().Find("YesButton")->Size();
    // Half the size leads from the middle to the corner, and the tap lands 12 inside it. On a
    // button of 200 by 80 that is 88 to the right and 28 down.
    TapAt(Screen::MiddleOf(*app.stage().Find("YesButton")) + size / 2.0f - Vector2{12, 12});
    Play(0.1);
    EXPECT_EQ(heard, "yes ");
}

TEST_F(CommentaryManagerTest, EachWindowEndsInItsOwnWay)
{
    // The last column says whether an event comes without any touch. That happens for the one type
    // that has neither arrow nor button but does have the transparent panel.
    const struct { Type type; std::string shown; bool isHeard; } cases[] = {
        {Type::WindowOnly, "CompleteArrow", false},
        {Type::WindowOnlyWithoutSemitransPanel, "CompleteArrow", false},
        {Type::WindowOnlyWithoutArrow, "", false},
        {Type::WindowOnlyWithTransPanelWithoutArrow, "", true},
        {Type::OkButton, "OkButton ", false},
        {Type::OkButtonWithoutSemitransPanel, "OkButton ", false},
        {Type::YesNoButton, "YesButton NoButton ", false},
    };
    for (const auto& [type, shown, isHeard] : cases) {
        heard.clear();
        Talk(type, "02040101");
        Play(0.1);
        EXPECT_FALSE(Sees("YesButton") || Sees("OkButton"));  // the buttons of the last message are gone
        Play(3);
        std::string seen;
        // The space at the end separates the names in seen and must be cut off before the search:
        // in "YesButton " the last other character is at 8, so the first 9 are taken.
        for (const char* const part : {"OkButton ", "YesButton ", "NoButton ", "CompleteArrow"})
            if (Sees(std::string(part, std::string_view(part).find_last_not_of(' ') + 1))) seen += part;
        EXPECT_EQ(seen, shown) << static_cast<int>(type);
        EXPECT_EQ(heard.empty(), !isHeard) << static_cast<int>(type);
    }
}

TEST_F(CommentaryManagerTest, TheBackKeyAnswersOnceAndNobodyBelowHearsIt)
{
    CommonView::CreateDummyUI();
    Talk(Type::YesNoButton, "02050101", {"上等な飯"});
    Play(3);
    EXPECT_TRUE(Said().starts_with("「上等な飯」"));
    const auto dialog = CommonView::CreateSystemWindow("", true);
    dialog->CloseWindowByOk();
    Back();
    // The dialog opened last and gets the key first. The next press answers the question with no,
    // and the one after that finds it already answered.
    EXPECT_EQ(heard, "");  // the dialog used the key
    EXPECT_FALSE(dialog);
    Back();
    Back();
    EXPECT_EQ(heard, "no ");
    advisor->ShowWindow(false);
    EXPECT_FALSE(advisor->IsShowWindow());
    // The last answer can still be asked for after the window has closed.
    EXPECT_TRUE(advisor->IsClickTypeNo());

    // The error has to be announced before the message that causes it.
    ExpectError("message 00000000");
    Talk(Type::OkButton, "00000000");
    advisor->SetBackKeyEventOnOkButton();
    Play(1);
    Touch();
    Play(1);
    EXPECT_EQ(Said(), "00000000");  // a missing message is shown as its id
    Back();
    Back();
    Tap("OkButton");
    // With SetBackKeyEventOnOkButton the back key is reported as often as it is pressed and leaves
    // the window open for OK. Nothing is heard twice, although Talk has subscribed for a second
    // time.
    EXPECT_EQ(heard, "no back back ok ");
}

TEST_F(CommentaryManagerTest, TheTutorialWindowHasNoNoButton)
{
    Talk(Type::YesNoButton, "10040101");
    advisor->ShowTutorialYesNoWindow(Type::YesNoButton, "10040101");
    Play(3);
    // The tutorial window cannot be declined: neither the back key nor a tap where No would be may
    // be heard.
    Back();
    Tap("NoButton");
    EXPECT_EQ(heard, "");
    EXPECT_TRUE(Sees("TutorialButton"));
    EXPECT_FALSE(Sees("YesButton"));
    Photograph("CommentaryManager/beginner");
    // Nothing is subscribed again here. The handler from Talk still hears the no.
    advisor->ShowWindow(Type::YesNoButton, "10040101");  // an ordinary window again
    Tap("NoButton");
    EXPECT_EQ(heard, "no ");
    EXPECT_FALSE(Sees("TutorialButton"));
}

TEST_F(CommentaryManagerTest, TheFarmerDressesForTheMonth)
{
    // The cases lie on both sides of two changes. Month 0 is a January, so 4 and 5 are May and
    // June, and 20 and 21 are September and October of the next year.
    const struct { int elapsedMonths; const char* portrait; } cases[] = {
        {4, "people/10002_2"}, {5, "people/10001_2"}, {20, "people/10001_2"}, {21, "people/10002_2"}};
    for (const auto& [elapsedMonths, portrait] : cases) {
        UserModel::Get()->DeleteAll();
        UserModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"egt", elapsedMonths}});
        Talk(Type::WindowOnly, "10060101");
        advisor->AddMessage({"10060109"});
        EXPECT_EQ(app.stage().Find("FaceSpineValue")->Get<Image>()->sprite.Path(), portrait) << elapsedMonths;
        advisor->ShowWindow(false);
        Play(0.1);
    }
}

TEST_F(CommentaryManagerTest, AJockeyWearsTheColourOfHisGate)
{
    Have<GameRacerModel>(R"([{"id": 3, "rt": "pc"}, {"id": 7, "rt": "h"}])");
    Talk(Type::WindowOnly, "12");
    Play(3);
    const auto portrait = app.stage().Find("FaceSpineValue")->Get<Image>()->sprite;
    // The colour reaches the portrait through a style sheet for the class gate, so the string must
    // match to the letter, with the colour as Html() writes it.
    EXPECT_EQ(portrait.StyleSheet(), ".gate{fill:" + GameColor::SaddleclothGREEN.Html() + "}");
    Photograph("CommentaryManager/jockey");
}
