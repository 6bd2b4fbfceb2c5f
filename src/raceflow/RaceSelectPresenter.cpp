/*
 * Fills one scroll view with either a single recommended race card or the whole list of possible
 * races. Both ways end in Show, which also sets the heading and swaps the two buttons that switch
 * between them. OnStart first empties the held-race model, then shows the recommendation before it
 * subscribes to the clicks.
 */
#include "raceflow/RaceSelectPresenter.h"

#include "data/UserHoldRaceModel.h"
#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "raceflow/RaceAdvice.h"
#include "raceflow/RaceListNodePresenter.h"
#include "store/master/ExMasterRaceCardModel.h"
#include "ui/FillList.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<RaceSelectPresenter> kType;

MasterRaceCardModel::Cards FindOpenRaces()
{
    // Only the recommendation goes through this filter; ShowAllRaces lists the possible races
    // without it.
    return ExMasterRaceCardModel::FindAllByOtherRacerNotEntry(MasterRaceCardModel::Get()->FindPossibleRunRaceList());
}
}

void RaceSelectPresenter::OnStart()
{
    UserRacerInfo2->SetName(std::to_string(GlobalValue::selectedRacerId));
    UserHoldRaceModel::Get()->DeleteAll();
    ShowRecommendedRace();
    ExCustomTrigger::OnClick(RecommendRaceButton).Subscribe(this, [this] { ShowRecommendedRace(); });
    ExCustomTrigger::OnClick(OtherRaceButton).Subscribe(this, [this] { ShowAllRaces(); });
    ExCustomTrigger::OnClick(RaceScheduleButton).Subscribe(this, [] {
        LevelManager2::SetActiveFooterUI(false);
        LevelManager2::SetActiveHeaderUI(false);
        RaceView::CreateRaceScheduleUI();
    });
}

void RaceSelectPresenter::ShowRecommendedRace() const
{
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    // A racer that is not found and a null recommendation end alike: an empty list under the
    // recommended heading.
    const auto card = racer ? Recommend(FindOpenRaces(), *racer) : nullptr;
    Show(card ? Cards{card} : Cards{}, false);
}

Row<MasterRaceCardEntity> RaceSelectPresenter::Recommend(const Cards& open, const UserRacerEntity& racer) const
{
    return ChooseRaceCard(open, racer);
}

void RaceSelectPresenter::ShowAllRaces() const { Show(MasterRaceCardModel::Get()->FindPossibleRunRaceList(), true); }

void RaceSelectPresenter::Show(const Cards& cards, bool areAll) const
{
    FillList<RaceListNodePresenter>(RaceListScrollView, cards);
    CurrentListNameValue->text = areAll ? GameConstants::String::OtherRaces : GameConstants::String::RecommendedRace;
    // Exactly one of the two buttons stays visible, the one that leads to the list not on display.
    OtherRaceButton->Host()->SetActive(!areAll);
    RecommendRaceButton->Host()->SetActive(areAll);
}
