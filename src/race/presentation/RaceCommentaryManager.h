#pragma once

#include <memory>
#include <vector>

#include "framework/BasePresenter.h"
#include "race/presentation/RaceCommentaryPhaseState.h"

class RaceCommentaryWindowPresenter;

// The commentator of a race. Queues the next comment while the last line is still being typed.
class RaceCommentaryManager : public BasePresenter {
public:
    void OnCreate() override;
    void OnFrame() override;

    void ChangeState(RaceCommentaryPhaseEnum phase);
    void Initialize() { ChangeState(RaceCommentaryPhaseEnum::Phase1); }  // when the field stands in the gate
    void RaceStart() { ChangeState(RaceCommentaryPhaseEnum::Phase2); }
    void Skip();  // to the fight for the lead

    // The racers not yet named while the commentator goes through the field from the leader to the last.
    static void InitializeRacerIdList();
    static Row<GameRacerEntity> NextRacer();  // the leader, if all have been named

private:
    RaceCommentaryPhaseState& StateOf(RaceCommentaryPhaseEnum phase) const;

    std::vector<std::unique_ptr<RaceCommentaryPhaseState>> _states;  // from the first phase on
    Handle<RaceCommentaryWindowPresenter> _window;

    inline static std::vector<int> RacerIdList;
};
