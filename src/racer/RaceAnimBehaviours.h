#pragma once

#include "engine/Stream.h"
#include "engine/animation/Animator.h"

// Chooses what a slug does by itself: some movements are everyone's, others come with a trait.
class RaceInNormalAnimBehaviour : public AnimatorBehaviour {
public:
    void OnMachineEnter(Animator& animator) override;
};

// A foal still tries everything.
class FoalInNormalAnimBehaviour : public AnimatorBehaviour {
public:
    void OnMachineEnter(Animator& animator) override;
};

// Chooses what it does when it is touched.
class RaceInTouchAnimBehaviour : public AnimatorBehaviour {
public:
    void OnMachineEnter(Animator& animator) override;
    void OnMachineExit(Animator& animator) override;
};

// Tells when a running slug pushes itself forward, beside its animator.
class RunEffectEventTrigger : public Component {
public:
    void RaceHorizontalMoveStart() { _raceRunEffectSubject.Next(); }
    Subject<> _raceRunEffectSubject;
};
