/*
 * Narrows the racer panel to the one action that the player's game state allows, and lets the
 * guide lead to it. The base class sets up the panel first, then the state decides which buttons
 * are disabled and which routine starts. At the end of the month the routine talks, shows a review
 * between two fades and points at the date button. A tap on that button reports to the server,
 * plays the month's animation and loads the broodmare's screen.
 */
#include "data/UserModel.h"
#include "data/UserRacerEntity.h"
#include "framework/ReportStep.h"
#include "framework/touch/ButtonUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "home/NextMonthPresenter.h"
#include "home/RacerZoomPresenter.h"
#include "net/HttpClient.h"
#include "racer/UserRacerInfo1.h"
#include "tutorial/TutorialGuide.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ways/TutorialLevelManager.h"
#include "ways/TutorialView.h"

namespace {
// The panel of the first slug in the stable. It leads to the training, later to the race, then to the end of the month.
class TutorialRacerZoomPresenter : public RacerZoomPresenter {
public:
    void OnStart() override
    {
        RacerZoomPresenter::OnStart();
        Host()->GetFirstBelow<::UserRacerInfo1>()->DisableDetailButton();
        const auto state = UserModel::Player()->GameStateType();
        // Each button stays enabled in a single state: in TUTORIAL_PHASE3, for example, training
        // is disabled and racing is not. In TUTORIAL_PHASE5 both are disabled, and the date button
        // takes over.
        if (state != GameStateEnum::TUTORIAL_PHASE2) ButtonUtil::DisableButton(TrainingButton);
        if (state != GameStateEnum::TUTORIAL_PHASE3) ButtonUtil::DisableButton(RaceButton);
        if (state == GameStateEnum::TUTORIAL_PHASE5) Start(EndMonth());
        else if (state == GameStateEnum::TUTORIAL_PHASE3) Start(TutorialGuide::Lead({"90200101", "90200102"}, RaceButton));
        else
            Start(TutorialGuide::Lead({"90090101", "90090102", "90090103", "90090104"}, TrainingButton,
                                      {UserModel::Player()->Name()}));
    }

private:
    void ChooseTraining() const override { TutorialView::CreateTraining(); }
    Routine ChooseRace() const override
    {
        TutorialView::CreateRaceSelectUI();
        co_return;
    }

    Routine EndMonth()
    {
        // Listens beside the talk and the review, not after them. Repeat starts the routine again
        // when it ends, so a tap whose request failed can be followed by another.
        Repeat(this, [this] { return OnClickTutorialNextDateButton(); });
        co_await TutorialGuide::Talk({"90280101", "90280102", "90280103", "90280104"}, {_userRacer->Name()});
        co_await Review();
        // Review ends on a dark screen, so the date button can't be seen until this fade.
        FadeManager::Instance()->ExecuteFadeIn(0.2f);
        co_await TutorialGuide::Lead({"91010101", "91010102", "91010103", "91010104"}, TutorialNextDateButton,
                                     {_userRacer->Name()});
    }
    // Fades in by itself, and leaves the screen dark.
    Routine Review() const
    {
        const auto fades = FadeManager::Instance();
        co_await fades->ExecuteFadeOut();
        // The bars and the review are switched while the screen is dark, here and after the second
        // fade-out, so the player sees no jump.
        ShowBars(false);
        ReviewObject->SetActive(true);
        fades->ExecuteFadeIn(0.2f);
        co_await ExCustomTrigger::OnClick(OkButton);
        co_await fades->ExecuteFadeOut();
        ReviewObject->SetActive(false);
        ShowBars(true);
    }
    static void ShowBars(bool areShown)
    {
        LevelManager2::SetActiveHeaderUI(areShown);
        LevelManager2::SetActiveFooterUI(areShown);
    }
    Routine OnClickTutorialNextDateButton() const
    {
        co_await ExCustomTrigger::OnClick(TutorialNextDateButton);
        const auto month = co_await HttpClient::Phase6();
        if (!month) co_return;
        ReportStep("前半突破");
        // Gone before the waits below, so that the month can't be ended a second time during the
        // animation or the talk.
        TutorialNextDateButton->Host()->SetActive(false);
        TutorialView::CreateNextMonthAnimation();
        co_await Seconds(NextMonthPresenter::kSeconds);
        co_await TutorialGuide::Talk({"91030101", "91030102", "91030103", "91030104", "91030105"});
        TutorialLevelManager::Instance()->ExecuteLoadZoomBroodmare();
    }

    FIELD(Handle<Object>, ReviewObject);
    FIELD(Handle<Button>, TutorialNextDateButton, OkButton);
};
const ComponentType<TutorialRacerZoomPresenter> kType;
}
