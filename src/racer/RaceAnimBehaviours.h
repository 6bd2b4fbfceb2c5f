#pragma once

#include "engine/Stream.h"
#include "engine/animation/Animator.h"

// Chooses a slug's next idle movement: some are common to all, others need a trait.
class RaceInNormalAnimBehaviour : public AnimatorBehaviour {
public:
    void OnMachineEnter(Animator& animator) override;
};

// The same for foals, which may choose any movement.
class FoalInNormalAnimBehaviour : public AnimatorBehaviour {
public:
    void OnMachineEnter(Animator& animator) override;
};

// Chooses the movement of a touched slug.
class RaceInTouchAnimBehaviour : public AnimatorBehaviour {
public:
    void OnMachineEnter(Animator& animator) override;
    void OnMachineExit(Animator& animator) override;
};

// Signals each push of a running slug. Its animator, on the same object, calls RaceHorizontalMoveStart.
class RunEffectEventTrigger : public Component {
public:
    void RaceHorizontalMoveStart() { _raceRunEffectSubject.Next(); }
    Subject<> _raceRunEffectSubject;
};
