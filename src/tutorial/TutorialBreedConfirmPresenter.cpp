/*
 * Adapts the breeding confirmation to the tutorial: the breed button is unblocked and pointed at
 * as soon as the screen starts. Mate asks, sends Phase8 with both parents, and plays the animation
 * if that succeeds.
 */
#include "breeding/CanvasBreedConfirmPresenter.h"
#include "framework/GameConstants.h"
#include "framework/ReportStep.h"
#include "framework/text/Format.h"
#include "net/HttpClient.h"
#include "tutorial/TutorialGuide.h"
#include "ui/Ask.h"
#include "ways/TutorialLevelManager.h"

namespace {
// The first mating. It is always allowed, and no drugs are offered.
class TutorialBreedConfirmPresenter : public CanvasBreedConfirmPresenter {
public:
    void OnStart() override
    {
        // The base comes first, so that its own setup cannot bring the block back after the next
        // line.
        CanvasBreedConfirmPresenter::OnStart();
        ExecuteBreedButtonBlock->SetActive(false);
        Start(TutorialGuide::PointAt(ExecuteBreedButton));
    }

private:
    Routine Mate() const override
    {
        // Read before the request, as the dialog tells the count before and after: 3 seeds are
        // shown as 3 and 2.
        const int seeds = UserSire->SeedCount();
        co_await AskBeginnerInDialog(
            Format(GameConstants::DialogMessage::ExecuteBreed, {UserSire->Name(), UserBroodmare->Name(), seeds, seeds - 1}));
        const auto mating = co_await HttpClient::Phase8(UserSire->Id(), UserBroodmare->Id());
        // Without a mating there is neither report nor animation.
        if (!mating) co_return;
        ReportStep("子作り完了");
        co_await LoadBreedAnimationRoutine(0);
    }
    void BackToMainScene() const override { TutorialLevelManager::Instance()->ExecuteLoadZoomBroodmare(); }
};
const ComponentType<TutorialBreedConfirmPresenter> kType;
}
