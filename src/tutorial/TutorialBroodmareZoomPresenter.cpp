/*
 * Shows the same panel at several points of the tutorial and picks the next move from the player's
 * state: PHASE6 leads to the lottery, PHASE7 to the mating, and any other state to the closing
 * review. OpenSireChoice gives the base class the tutorial's own screen, while the lottery button
 * has its routine here.
 */
#include "breeding/BroodmareZoomPresenter.h"
#include "data/UserModel.h"
#include "data/UserRacerEntity.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "tutorial/TutorialGuide.h"
#include "ui/FadeManager.h"
#include "ways/TutorialView.h"

namespace {
// The panel of the first broodmare. It leads to the lottery, later to the mating, and at last to the review.
class TutorialBroodmareZoomPresenter : public BroodmareZoomPresenter {
public:
    void OnStart() override
    {
        BroodmareZoomPresenter::OnStart();
        const auto state = UserModel::Player()->GameStateType();
        // Both are hidden first. PointAt shows its target again, so just the button of this step
        // appears, once the talk is over.
        for (const auto& button : {CopulationButton, GachaButton}) button->Host()->SetActive(false);
        Repeat(this, [this] { return OnClickGachaButton(); });
        if (state == GameStateEnum::TUTORIAL_PHASE6)
            Start(TutorialGuide::Lead({"91040101", "91040102", "91040103", "91040104"}, GachaButton,
                                      {_userRacer->Name()}));
        else if (state == GameStateEnum::TUTORIAL_PHASE7) Start(TutorialGuide::Lead({"91090101", "91090102"}, CopulationButton));
        else Start(Review());
    }

private:
    void OpenSireChoice() const override { TutorialView::CreateBreedSireSelect(); }

    Routine OnClickGachaButton() const
    {
        co_await ExCustomTrigger::OnClick(GachaButton);
        const auto lotteries = co_await HttpClient::GachaGroupApi();
        // If the request fails nothing opens, and Repeat waits for the next tap.
        if (lotteries) TutorialView::CreateGachaUI();
    }
    Routine Review() const
    {
        co_await TutorialGuide::Talk({"91140101", "91140102"});
        // Awaited, so that the panel is out of sight before the review replaces it.
        co_await FadeManager::Instance()->ExecuteFadeOut();
        TutorialView::CreateBreedReviewUI();  // fades in
    }

    FIELD(Handle<Button>, GachaButton);
};
const ComponentType<TutorialBroodmareZoomPresenter> kType;
}
