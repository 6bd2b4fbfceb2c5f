#pragma once

#include "engine/ui/Graphic.h"
#include "framework/BasePresenter.h"
#include "race/presentation/RaceCommentaryPhaseStateProcessor.h"

// The sounds and effects of a race: strides, splashes, the crowd, and the last straight.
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
