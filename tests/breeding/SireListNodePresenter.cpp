/*
 * Shows a single entry of the sire list on a bare canvas and taps it. The selected racer is the
 * broodmare, so she must be set before the tap that asks the server about the pair.
 */
#include "breeding/SireListNodePresenter.h"

#include "data/UserRacerModel.h"
#include "engine/ui/Canvas.h"
#include "framework/state/GlobalValue.h"
#include "support/GameTest.h"

struct SireListNodePresenterTest : GameTest {
    ~SireListNodePresenterTest() override { GlobalValue::selectedRacerId = 0; }
};

TEST_F(SireListNodePresenterTest, ATapProposesHimForTheBroodmare)
{
    Have<UserRacerModel>(R"([{"id": 1, "n": "サクラ", "cli": 12, "se": 2}, {"id": 2, "n": "イナズマ", "cli": 13, "se": 1, "en": 350}])");
    GlobalValue::selectedRacerId = 1;
    const auto screen = Object::Make("screen");
    screen->Add<Canvas>();
    Templates::Load("Prefabs/ScrollNode/SireListNode")->Clone(screen)->Get<SireListNodePresenter>()->Show(
        UserRacerModel::Get()->FindById(2));
    Play(0.1);
    // 350 energy are three whole matings; the rest of 50 does not count.
    EXPECT_TRUE(Sees("あと3回(350%)"));
    Answer("PUT b/p", R"({"bs": "040201012", "n": "イナズマ", "il": []})");
    Tap("SireSelectButton");
    Play(1);
    // The canvas name joins the server's verdict and the sire's id.
    EXPECT_TRUE(Sees("Canvas - BreedConfirm_040201012_2"));
}
