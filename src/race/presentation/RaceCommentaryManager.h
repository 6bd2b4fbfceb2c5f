#pragma once

#include <memory>
#include <vector>

#include "framework/BasePresenter.h"
#include "race/presentation/RaceCommentaryPhaseState.h"

class RaceCommentaryWindowPresenter;

// The commentator of a race. What he says is true when he says it: he looks at the race again after each comment.
class RaceCommentaryManager : public BasePresenter {
public:
    void OnCreate() override;
    void OnFrame() override;

    void ChangeState(RaceCommentaryPhaseEnum phase);
    void Skip();  // to the fight for the lead
    bool IsSpeaking() const;

    // Who is still to be named, when he goes through the field from its head on.
    static void InitializeRacerIdList();
    static Row<GameRacerEntity> NextRacer();  // the leader, when all have been named

private:
    RaceCommentaryPhaseState& StateOf(RaceCommentaryPhaseEnum phase) const;

    std::vector<std::unique_ptr<RaceCommentaryPhaseState>> _states;  // from the first phase on
    Handle<RaceCommentaryWindowPresenter> _window;
    double _isHeardUntil = 0;  // whatever happens meanwhile

    inline static std::vector<int> RacerIdList;
};
