/*
 * Limits the lottery screen to one ordinary draw. It points at the button of the first normal
 * lottery, and a tap leads through a dialog to Phase7 and then to the world of the draw. The
 * button is served by Repeat, so it can be tapped again after a failure.
 */
#include "data/DailyGachaModel.h"
#include "data/GachaGroupModel.h"
#include "framework/GameConstants.h"
#include "framework/ReportStep.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "shop/GachaNormalListNodePresenter.h"
#include "shop/GachaTopPresenter.h"
#include "tutorial/TutorialGuide.h"
#include "ui/Ask.h"
#include "ways/WorldLevelManager.h"

namespace {
// The first draw is free, and gives the farm its first sire.
class TutorialGachaTopPresenter : public GachaTopPresenter {
public:
    void OnStart() override
    {
        // Cleared before the base starts, which would otherwise still find the node.
        EventGachaNode = nullptr;  // no seasonal lotteries in the tutorial
        GachaTopPresenter::OnStart();
        // Searched after the base has started; the list must have at least one node by then.
        const auto normal = ListView->Host()->GetBelow<GachaNormalListNodePresenter>().at(0)->GachaNormalButton;
        Repeat(this, [=] { return OnClickNormalGachaButton(normal); });
        Start(TutorialGuide::Lead({"91060101", "91060102", "91060103"}, normal));
    }

private:
    static Routine OnClickNormalGachaButton(Handle<Button> button)
    {
        co_await ExCustomTrigger::OnClick(button);
        co_await AskBeginnerInDialog(GameConstants::DialogMessage::GachaNomal, HorizontalAlign::Left);
        const auto sire = co_await HttpClient::Phase7();
        // The day's draw is not marked as done, so the next tap asks and tries again.
        if (!sire) co_return;
        ReportStep("ガチャ完了");
        DailyGachaModel::Get()->SetExecuted();
        WorldLevelManager::ExecuteLoadGachaWorld();
    }
};
const ComponentType<TutorialGachaTopPresenter> kType;
}
