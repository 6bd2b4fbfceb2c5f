#pragma once

#include "engine/ui/Graphic.h"
#include "framework/BasePresenter.h"
#include "race/presentation/RaceCommentaryPhaseStateProcessor.h"

// What makes a race loud: strides and drops, the crowd, and all that the last straight brings.
class RaceEffects : public BasePresenter {
public:
    void OnStart() override;
    void OnDestroy() override;

    void StartRunning();

private:
    void OnceAt(RaceCommentaryPhaseEnum phase, std::function<void()> effect);
    void FollowStrides(Handle<Object> slug);
    void StartLastEffort() const;
    void TakeGoalPicture(int raceCardId);

    FIELD(Handle<Object>, BgNormal, BgHeatUp, FocusLine);
};
