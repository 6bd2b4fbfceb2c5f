#include "race/presentation/RaceCommentaryManager.h"

#include "engine/Time.h"
#include "framework/GameDataManager.h"
#include "race/presentation/RaceCommentaryPhaseStates.h"
#include "race/presentation/RaceCommentaryWindowPresenter.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<RaceCommentaryManager> kType;

// So long he is heard before he breaks off: two who pass each other again and again do not make him stutter.
constexpr double kHeardSeconds = 0.8, kNewsSeconds = 1.5;

template <class... State>
std::vector<std::unique_ptr<RaceCommentaryPhaseState>> InOrder()
{
    std::vector<std::unique_ptr<RaceCommentaryPhaseState>> states;
    (states.push_back(std::make_unique<State>()), ...);
    return states;
}

// What he says of the leader is no longer true.
bool IsLeaderPassed(RaceCommentaryPhaseEnum phase)
{
    using enum RaceCommentaryPhaseEnum;
    return phase >= Phase12 && phase <= Phase14 && RaceCommentaryPhaseState::IsLeaderNew();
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
    if (phase == RaceCommentaryPhaseEnum::Phase0) return;
    RaceCommentaryPhaseState& state = StateOf(phase);
    if (IsLeaderPassed(phase) && Time::Now() >= _isHeardUntil) _window->Clear();
    if (!state.IsCommentComplete() && !_window->IsSpeaking()) {
        const auto [text, faceId, racer, isNews] = state.GetComment();
        _isHeardUntil = Time::Now() + (isNews ? kNewsSeconds : kHeardSeconds);
        _window->AddComment(text, racer ? racer->PresentOrder : 0, faceId);
    }
    const auto next = state.GetNextPhase();
    if (next != RaceCommentaryPhaseEnum::None) ChangeState(next);
}

// The last two hundred metres and the finish are called as they happen.
void RaceCommentaryManager::ChangeState(RaceCommentaryPhaseEnum phase)
{
    if (phase == RaceCommentaryPhaseEnum::Phase13 || phase == RaceCommentaryPhaseEnum::Phase15) _window->Hurry();
    StateOf(phase).Initialize();
    RaceCommentaryPhaseStateProcessor::ChangePhase(phase);
}

RaceCommentaryPhaseState& RaceCommentaryManager::StateOf(RaceCommentaryPhaseEnum phase) const
{
    return *_states.at(static_cast<std::size_t>(phase) - 1);
}

void RaceCommentaryManager::Skip()
{
    GameDataManager::Instance()->_previousTopRacer = GameRacerModel::Get()->FindFirstRacer();
    ChangeState(RaceCommentaryPhaseEnum::Phase12);
    _window->Clear();
}

bool RaceCommentaryManager::IsSpeaking() const { return _window->IsSpeaking(); }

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
