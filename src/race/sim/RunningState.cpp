/*
 * Derives a racer's limits from its abilities and carries it from one step to the next.
 * UpdateShiftPoint opens a step, then the motion code fills nextRunningParameter, and only then do
 * the two present functions have two different ends to work between. A replay fills the same
 * fields through CopySkipData instead.
 */
#include "race/sim/RunningState.h"

#include <algorithm>

#include "race/sim/RaceGameLogic.h"

void RunningState::CalcRealParameterValues(int speed, int stamina, int accleration, int spirit)
{
    // A speed of 500 gives 500 * 0.008 + 16.5 = 20.5 m/s.
    maxSpeed = static_cast<float>(speed) * 0.008f + 16.5f;
    maxAccel = static_cast<float>(accleration) * 0.01f + 5;
    maxSpirit = static_cast<float>(spirit) * 0.1196f;
    plusSpeed = static_cast<float>(spirit) * 0.0278f * 0.5f;
    maxStamina = static_cast<float>(stamina);
    // This also sets the position to 0, so the place in the gate has to be assigned afterwards.
    prevRunningParameter = nextRunningParameter = {.stamina = maxStamina, .spirit = maxSpirit};
    OrderAdjustSpeed = quickRunTime = 0;
    PresentOrder = 1;
}

float RunningState::PlusSpeed() const { return std::max(0.0f, plusSpeed); }

// A quick run makes the racer slower from then on, by up to 5 %.
float RunningState::MaxSpeed() const
{
    // 0.125 is one eighth, for the 8 s of TIME_QUICK_RUN: 4 s used cost 2.5 %. The loss applies to
    // the order adjustment too.
    return (maxSpeed + OrderAdjustSpeed * 0.0064f) * (1 + quickRunTime * -0.05f * 0.125f);
}

void RunningState::UpdateShiftPoint()
{
    prevRunningParameter = nextRunningParameter;
    presentPosition = prevRunningParameter.position;
    presentVector = prevRunningParameter.vector;
}

void RunningState::CopySkipData(const ForSkipParameter& copy)
{
    // PresentOrder and OrderAdjustSpeed keep their values, as the record does not hold them.
    presentPosition = copy.presentPosition;
    presentVector = copy.presentVector;
    CurrentBlockId = copy.CurrentBlockId;
    quickRunTime = copy.QuickRunTime;
    prevRunningParameter = copy.prevRunningParameter;
    nextRunningParameter = copy.nextRunningParameter;
}

void RunningState::UpdatePresentPosition(float deltaTime)
{
    presentPosition = RaceGameLogic::CalcPresentPosition(prevRunningParameter, nextRunningParameter, deltaTime);
}

void RunningState::UpdatePresentVector(float deltaTime)
{
    presentVector = RaceGameLogic::CalcPresentVector(prevRunningParameter, nextRunningParameter, deltaTime);
}
