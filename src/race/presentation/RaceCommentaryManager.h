#pragma once

#include <memory>
#include <vector>

#include "framework/BasePresenter.h"
#include "race/presentation/RaceCommentaryPhaseState.h"

class RaceCommentaryWindowPresenter;

// The commentator of a race: always has the next thing to say ready while he still says the last one.
class RaceCommentaryManager : public BasePresenter {
public:
    void OnCreate() override;
    void OnFrame() override;

    void ChangeState(RaceCommentaryPhaseEnum phase);
    void Initialize() { ChangeState(RaceCommentaryPhaseEnum::Phase1); }  // the field stands in the gate
    void RaceStart() { ChangeState(RaceCommentaryPhaseEnum::Phase2); }
    void Skip();  // to the fight for the lead

    // Who is still to be named, when he goes through the field from its head on.
    static void InitializeRacerIdList();
    static Row<GameRacerEntity> NextRacer();  // the leader, when all have been named

private:
    RaceCommentaryPhaseState& StateOf(RaceCommentaryPhaseEnum phase) const;

    std::vector<std::unique_ptr<RaceCommentaryPhaseState>> _states;  // from the first phase on
    Handle<RaceCommentaryWindowPresenter> _window;

    inline static std::vector<int> RacerIdList;
};
