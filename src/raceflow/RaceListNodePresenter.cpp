/*
 * Binds one race card to a node of the list. Two watches keep the node in step with the player's
 * points and with whether the race was run, while a repeated routine waits for the entry button.
 * Both ways out of the node first store the card's id as the selection.
 */
#include "raceflow/RaceListNodePresenter.h"

#include "data/GameRaceCardModel.h"
#include "data/UserModel.h"
#include "framework/GameConstants.h"
#include "framework/state/GameDataManager.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "store/master/MasterRaceCardEntity.h"
#include "ui/DrevaltValidation.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<RaceListNodePresenter> kType;
constexpr int kCost = GameConstants::Value::ApRace;
}

void RaceListNodePresenter::Show(const Row<MasterRaceCardEntity>& card)
{
    // Set before the watch on HasRun and the click handlers, which read it.
    _raceCardId = card->Id();
    RaceFacts.Show(*card);
    RaceFacts.ShowGoing("");
    Watch(this, [] { return UserModel::Player()->ActivePoints(); }).Subscribe(this, [this](int points) {
        ConsumeStaminaValue->text = Format(GameConstants::String::ConsumeStaminaValue, {kCost, points});
        // Points equal to the cost are enough.
        ExecuteRaceButton->interactable = points >= kCost;
    });
    Watch(this, [this] { return GameRaceCardModel::Get()->HasRun(_raceCardId); }).Subscribe(this, [this](bool hasRun) {
        EndRaceButton->SetActive(hasRun);
        ExecuteRaceButton->Host()->SetActive(!hasRun);
    });
    // ChooseRace ends after one click; Repeat makes it wait for the next.
    Repeat(this, [this] { return ChooseRace(); });
    ExCustomTrigger::OnClick(RaceDetailButton).Subscribe(this, [this] { OpenDetail(); });
}

Routine RaceListNodePresenter::ChooseRace() const
{
    co_await ExCustomTrigger::OnClick(ExecuteRaceButton);
    GameDataManager::Instance()->_selectRaceCardId = _raceCardId;
    // The points are checked again at the click, and a derived node can replace the step that
    // follows.
    if (DrevaltValidation::EnoughActivePoint(kCost)) ChooseJockey();
}

void RaceListNodePresenter::ChooseJockey() const { RaceView::CreateRaceJockeySelectUI(); }

void RaceListNodePresenter::OpenDetail() const
{
    GameDataManager::Instance()->_selectRaceCardId = _raceCardId;
    LevelManager2::Instance()->SetActiveRootObjectCanvas(false);
    RaceView::CreateRaceDetailUI();
}
