#include "raceflow/RaceSelectPresenter.h"

#include "data/GameRaceCardModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserRacerModel.h"
#include "framework/ExCustomTrigger.h"
#include "framework/GameConstants.h"
#include "framework/GlobalValue.h"
#include "raceflow/RaceAdvice.h"
#include "raceflow/RaceListNodePresenter.h"
#include "ui/FillList.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<RaceSelectPresenter> kType;

Row<MasterRaceCardEntity> FindRecommendedRace()
{
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    auto cards = MasterRaceCardModel::Get()->FindPossibleRunRaceList();
    std::erase_if(cards, [](const auto& card) { return GameRaceCardModel::Get()->HasRun(card->Id()); });
    return racer ? ChooseRaceCard(cards, *racer) : nullptr;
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
    MasterRaceCardModel::Cards cards;
    if (const auto card = FindRecommendedRace()) cards.push_back(card);
    FillList<RaceListNodePresenter>(RaceListScrollView, cards);
    CurrentListNameValue->text = GameConstants::String::RecommendedRace;
    OtherRaceButton->Host()->SetActive(true);
    RecommendRaceButton->Host()->SetActive(false);
}

void RaceSelectPresenter::ShowAllRaces() const
{
    FillList<RaceListNodePresenter>(RaceListScrollView, MasterRaceCardModel::Get()->FindPossibleRunRaceList());
    CurrentListNameValue->text = GameConstants::String::OtherRaces;
    OtherRaceButton->Host()->SetActive(false);
    RecommendRaceButton->Host()->SetActive(true);
}
