/*
 * Keeps the panel of a broodmare in step with the calendar and her pregnancy. OnStart sets up two
 * watches, one on the mating month and one on the months to birth, which switch between the mating
 * button and the countdown. A tap on the first goes through ChooseSire, which either explains a
 * refusal or opens the choice.
 */
#include "breeding/BroodmareZoomPresenter.h"

#include "data/UserModel.h"
#include "data/UserRacerEntity.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "ui/Ask.h"
#include "ways/BreedView.h"

using namespace GameConstants::Value;

namespace {
const ComponentType<BroodmareZoomPresenter> kType;

bool IsMatingMonth() { return UserModel::Player()->InGameMonth() == PregnancyAvailableMonth; }
}

void BroodmareZoomPresenter::OnStart()
{
    BaseUserRacerPresenter::OnStart();
    // Holds for as long as the panel lives; OnDestroy takes it back.
    GlobalValue::_ignoreQuit = true;
    UserBroodMareInfo1->SetName(std::to_string(_racerId));

    Watch(this, IsMatingMonth).Subscribe(this, [this](bool isMatingMonth) {
        CopulationButton->interactable = isMatingMonth;
        DisablePanel->SetActive(!isMatingMonth);
    });
    Watch(this, [this] { return MonthsToBirth(); }).Subscribe(this, [this](int months) {
        // The two buttons exclude each other: at 0 months only mating is offered, at 5 only the
        // countdown.
        CopulationButton->Host()->SetActive(months == 0);
        ChildBirthCountDown->Host()->SetActive(months > 0);
        ChildBirthCountdownValue->text = Format(GameConstants::String::ChildBirthCountDown, {months});
    });
    ExCustomTrigger::OnClick(CopulationButton).Subscribe(this, [this] { ChooseSire(); });
    ExCustomTrigger::OnClick(ChildBirthCountDown).Subscribe(this, [this] {
        // Looked up at the tap, since the pregnancy may have begun or ended after the panel was
        // opened.
        const auto pregnancy = UserRacerPregnancyHistoryModel::Get()->FindPregnancyBroodmareByBroodmareId(_racerId);
        if (pregnancy) Start(Tell("01040101", {pregnancy->SireName()}));
    });
}

void BroodmareZoomPresenter::OnDestroy() { GlobalValue::_ignoreQuit = false; }

int BroodmareZoomPresenter::MonthsToBirth() const
{
    const auto last = UserRacerPregnancyHistoryModel::Get()->FindByBroodmareId(_racerId);
    return last && last->IsPregnancy() ? last->MonthsToBirth() : 0;
}

void BroodmareZoomPresenter::OpenSireChoice() const { BreedView::CreateBreedSireSelect(); }

void BroodmareZoomPresenter::ChooseSire()
{
    // Age is given as the reason only from FoalBirthMonth on. Earlier in the year, an old
    // broodmare gets the same answer as the others.
    const bool isTooOld = _userRacer->Age() > MaxBroodmarePregnancyAvailableAge;
    if (isTooOld && UserModel::Player()->InGameMonth() >= FoalBirthMonth) Start(Tell("04010105", {_userRacer->Name()}));
    else if (!IsMatingMonth()) Start(Tell("01040102"));
    else OpenSireChoice();
}
