#include "race/presentation/RaceCommentaryManager.h"

#include "race/presentation/RaceCommentaryPhaseStates.h"
#include "race/presentation/RaceCommentaryWindowPresenter.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<RaceCommentaryManager> kType;

template <class... State>
std::vector<std::unique_ptr<RaceCommentaryPhaseState>> InOrder()
{
    std::vector<std::unique_ptr<RaceCommentaryPhaseState>> states;
    (states.push_back(std::make_unique<State>()), ...);
    return states;
}
}

void RaceCommentaryManager::OnCreate()
{
    _window = Host()->Get<RaceCommentaryWindowPresenter>();
    _states = InOrder<RaceCommentaryPhase1State, RaceCommentaryPhase2State, RaceCommentaryPhase3State,
                      RaceCommentaryPhase4State, RaceCommentaryPhase5State, RaceCommentaryPhase6State,
                      RaceCommentaryPhase7State, RaceCommentaryPhase8State, RaceCommentaryPhase9State,
                      RaceCommentaryPhase10State, RaceCommentaryPhase11State, RaceCommentaryPhase12State,
                      RaceCommentaryPhase13State, RaceCommentaryPhase14State, RaceCommentaryPhase15State,
                      RaceCommentaryPhaseForceGoal>();
}

void RaceCommentaryManager::OnFrame()
{
    const auto phase = RaceCommentaryPhaseStateProcessor::Value();
    if (phase == RaceCommentaryPhaseEnum::Phase0 || !_window->IsAddMessageAvailable()) return;
    RaceCommentaryPhaseState& state = StateOf(phase);
    if (!state.IsCommentComplete() && _window->commentQueueCount() == 0) {
        const auto [text, faceId, racer] = state.GetComment();
        _window->AddComment(text, racer ? racer->PresentOrder : 0, faceId);
    }
    const auto next = state.GetNextPhase();
    if (next != RaceCommentaryPhaseEnum::None) ChangeState(next);
}

void RaceCommentaryManager::ChangeState(RaceCommentaryPhaseEnum phase)
{
    StateOf(phase).Initialize();
    RaceCommentaryPhaseStateProcessor::ChangePhase(phase);
}

RaceCommentaryPhaseState& RaceCommentaryManager::StateOf(RaceCommentaryPhaseEnum phase) const
{
    return *_states.at(static_cast<std::size_t>(phase) - 1);
}

void RaceCommentaryManager::Skip()
{
    ChangeState(RaceCommentaryPhaseEnum::Phase12);
    _window->Clear();
}

void RaceCommentaryManager::InitializeRacerIdList()
{
    RacerIdList.clear();
    for (const auto& racer : GameRacerModel::Get()->FindAll()) RacerIdList.push_back(racer->Id());
}

Row<GameRacerEntity> RaceCommentaryManager::NextRacer()
{
    const auto field = GameRacerModel::Get()->OrderByPositionX();
    for (const auto& racer : field)
        if (std::erase(RacerIdList, racer->Id()) > 0) return racer;
    return field.at(0);
}
