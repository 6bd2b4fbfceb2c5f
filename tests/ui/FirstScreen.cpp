/*
 * Writes a name on the Boot scene and erases it, first declined with Back and then confirmed,
 * looking for the name after each step.
 */
#include "ui/FirstScreen.h"

#include "support/GameTest.h"

struct FirstScreenTest : GameTest {
    void SetUp() override { app.stage().Load("Boot"); }
};

TEST_F(FirstScreenTest, ANameIsWrittenAndErased)
{
    Tap("NameInput");
    Type("ヌメリスター");
    Tap("書きとめる");
    Play(0.1);
    EXPECT_TRUE(Sees("ヌメリスター"));

    Tap("消す");
    Play(0.5);
    Back();  // that is a no
    Play(0.1);
    EXPECT_FALSE(Sees("YesButton"));
    EXPECT_TRUE(Sees("ヌメリスター"));
    Tap("消す");
    Tap("はい");
    Play(0.1);
    EXPECT_FALSE(Sees("ヌメリスター"));
}
