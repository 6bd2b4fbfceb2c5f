/*
 * Picks the number of a slug's next idle or touch movement at random and hands it to the animator,
 * which reads it from an integer parameter.
 */
#include "racer/RaceAnimBehaviours.h"

#include <vector>

#include "engine/Random.h"

namespace {
const ComponentType<RaceInNormalAnimBehaviour> kNormal;
const ComponentType<FoalInNormalAnimBehaviour> kFoal;
const ComponentType<RaceInTouchAnimBehaviour> kTouch;
const ComponentType<RunEffectEventTrigger> kRun;
const AnimationCall kPush{"RaceHorizontalMoveStart", &RunEffectEventTrigger::RaceHorizontalMoveStart};

// In this order, their movements have the numbers 14 to 22.
constexpr const char* kTraits[] = {"Genkiippai", "Hetatteru", "Haahaa",   "Buruburu", "Kushyami",
                                   "Gishigishi", "Nayonayo",  "Ketaketa", "Daradara"};
}

void RaceInNormalAnimBehaviour::OnMachineEnter(Animator& animator)
{
    // Movements 2 to 10 are open to any slug. With only Haahaa set, 16 joins them, and each of the
    // ten has the same chance.
    std::vector<int> movements{2, 3, 4, 5, 6, 7, 8, 9, 10};
    int movement = 14;
    for (const char* trait : kTraits) {
        if (animator.GetBool(trait)) movements.push_back(movement);
        // Counts on for a missing trait too, since a number belongs to a place in kTraits.
        ++movement;
    }
    animator.SetInteger("RandomId", movements[Random::Range(0, static_cast<int>(movements.size()))]);
}

void FoalInNormalAnimBehaviour::OnMachineEnter(Animator& animator)
{
    // The upper bound is exclusive, so this gives 2 to 20.
    animator.SetInteger("RandomId", Random::Range(2, 21));
}

void RaceInTouchAnimBehaviour::OnMachineEnter(Animator& animator)
{
    animator.SetInteger("TouchRandomId", Random::Range(11, 14));
}

// No reaction has the number 0, and the same touch movement twice in a row is still a change of
// value.
void RaceInTouchAnimBehaviour::OnMachineExit(Animator& animator) { animator.SetInteger("TouchRandomId", 0); }
