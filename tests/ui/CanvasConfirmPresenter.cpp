/*
 * Builds a small confirmation canvas from a template, gives it a jockey and a comment, and looks
 * twice to see that the arrow comes after the text.
 */
#include "ui/CanvasConfirmPresenter.h"

#include "framework/state/GameDataManager.h"
#include "store/master/MasterJockeyModel.h"
#include "support/TemplateTest.h"

struct CanvasConfirmPresenterTest : TemplateTest {
    // The jockey is put into models that outlive the fixture, so the caches are emptied for the
    // next test.
    ~CanvasConfirmPresenterTest() override { CacheManager::ClearAllCacheClass(); }
};

TEST_F(CanvasConfirmPresenterTest, TheArrowWaitsForTheEndOfTheComment)
{
    MasterJockeyModel::Get()->UpdateAndAdd(ValueMap{{"id", 3}, {"name", "早瀬ながれ"}});
    GameDataManager::Instance()->_selectJockey = MasterJockeyModel::Get()->First();
    const auto canvas = Open(R"(<canvas component="CanvasConfirmPresenter">
        <panel name="BlockPanel"/><panel name="AlphaBlockPanel"><button name="AlphaBlockButton"/></panel>
        <text name="TypeValue"/><text name="CommentValue"/><panel name="NextCommentArrow" active="no"/><panel name="Buttons"/>
        <panel name="AlertDialog" component="AlertDialog" active="no">
          <text name="SystemValueText"/><panel name="NoBlock"/><each of="Yes No Ok Go"><button name="{}Button"/></each>
        </panel></canvas>)");
    const auto screen = canvas->Get<CanvasConfirmPresenter>();
    screen->SetUp(ConfirmWindowTypeEnum::Jockey, true, false);
    screen->SetCommentValue("いくぜ", true);
    Play(0.3);
    EXPECT_TRUE(Sees("早瀬ながれ騎手"));
    EXPECT_TRUE(Sees("いくぜ\n"));
    // After 0.3 seconds the text is complete, with a line break added, but the arrow is still
    // hidden. It must be there after 0.6.
    EXPECT_FALSE(Sees("NextCommentArrow"));
    Play(0.3);
    EXPECT_TRUE(Sees("NextCommentArrow"));
}
