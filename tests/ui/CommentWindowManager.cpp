/*
 * Gives a comment window its own word lists and a canvas from a template, then replaces a comment
 * while it is still being written. A tap after the end of the new one must close the window.
 */
#include "ui/CommentWindowManager.h"

#include "support/TemplateTest.h"

struct CommentWindowManagerTest : TemplateTest {
    CommentWindowManagerTest()
    {
        // The lists must be on disk before the window looks up a name: the Farm type gets 牧場長 from
        // the row with id 1.
        Files::MakeFolder(Files::AssetsPath() + "/Words");
        Files::Write(Files::AssetsPath() + "/Words/CommentatorName.csv", "1,牧場長\n2,調教師\n");
        Files::Write(Files::AssetsPath() + "/Words/CommentaryMessage.csv", "1,1,1,0,はい,\n");
    }
};

TEST_F(CommentWindowManagerTest, ANewCommentTakesThePlaceOfAnUnfinishedOne)
{
    const auto canvas = Open(R"(<canvas component="CommentWindowManager">
        <button name="AlphaBlockPanel" color="#000000 0%"/><panel name="BlockPanel"/>
        <panel y="900" height="200"><image name="CommentImage"/><text name="CommentTypeValue"/>
          <text name="CommentValue"/><panel name="NextCommentArrow"/></panel>
        <panel name="AlertDialog" component="AlertDialog" active="no">
          <text name="SystemValueText"/><panel name="NoBlock"/><each of="Yes No Ok Go"><button name="{}Button"/></each>
        </panel></canvas>)");
    const auto window = canvas->Get<CommentWindowManager>();
    const auto comment = canvas->FindDescendant("CommentValue")->Get<Text>();
    window->SetUp(true, CommentWindowManager::Type::Farm, "よう 食べたのう。あしたも たのむぞい。", false);
    Play(0.05);
    EXPECT_TRUE(Sees("牧場長"));
    EXPECT_TRUE(comment->text.starts_with("よう"));
    window->SetCommentValue("はやく ねるんじゃ。");
    Play(0.1);
    // Comparing the whole text shows that nothing of the first comment is left in front of or
    // behind the second.
    EXPECT_EQ(comment->text, "はやく ねるんじゃ。\n");
    Tap("AlphaBlockPanel");
    EXPECT_FALSE(window);
}
