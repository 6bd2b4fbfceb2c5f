#include "race/presentation/RaceCommentaryManager.h"

#include "race/presentation/RaceCommentaryPhaseStates.h"
#include "race/presentation/RaceCommentaryWindowPresenter.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<RaceCommentaryManager> kType;
}

void RaceCommentaryManager::OnCreate()
{
    using enum RaceCommentaryPhaseEnum;
    _window = Host()->Get<RaceCommentaryWindowPresenter>();
    auto& state = _raceCommentaryPhaseState;
    state[Phase1] = std::make_unique<RaceCommentaryPhase1State>();
    state[Phase2] = std::make_unique<RaceCommentaryPhase2State>();
    state[Phase3] = std::make_unique<RaceCommentaryPhase3State>();
    state[Phase4] = std::make_unique<RaceCommentaryPhase4State>();
    state[Phase5] = std::make_unique<RaceCommentaryPhase5State>();
    state[Phase6] = std::make_unique<RaceCommentaryPhase6State>();
    state[Phase7] = std::make_unique<RaceCommentaryPhase7State>();
    state[Phase8] = std::make_unique<RaceCommentaryPhase8State>();
    state[Phase9] = std::make_unique<RaceCommentaryPhase9State>();
    state[Phase10] = std::make_unique<RaceCommentaryPhase10State>();
    state[Phase11] = std::make_unique<RaceCommentaryPhase11State>();
    state[Phase12] = std::make_unique<RaceCommentaryPhase12State>();
    state[Phase13] = std::make_unique<RaceCommentaryPhase13State>();
    state[Phase14] = std::make_unique<RaceCommentaryPhase14State>();
    state[Phase15] = std::make_unique<RaceCommentaryPhase15State>();
    state[PhaseForceGoal] = std::make_unique<RaceCommentaryPhaseForceGoal>();
}

void RaceCommentaryManager::OnFrame()
{
    const auto found = _raceCommentaryPhaseState.find(RaceCommentaryPhaseStateProcessor::Value());
    if (found == _raceCommentaryPhaseState.end() || !_window->IsAddMessageAvailable()) return;
    RaceCommentaryPhaseState& state = *found->second;
    if (!state.IsCommentComplete() && _window->commentQueueCount() == 0) {
        const auto [text, faceId, racer] = state.GetComment();
        _window->AddComment(text, racer ? racer->PresentOrder : 0, faceId);
    }
    const auto next = state.GetNextPhase();
    if (next != RaceCommentaryPhaseEnum::None) ChangeState(next);
}

void RaceCommentaryManager::ChangeState(RaceCommentaryPhaseEnum phase)
{
    _raceCommentaryPhaseState.at(phase)->Initialize();
    RaceCommentaryPhaseStateProcessor::ChangePhase(phase);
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
