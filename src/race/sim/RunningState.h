#pragma once

#include "race/sim/RunningParameter.h"

// What a racer can do, and where it is. Its two running parameters bracket the current step; what is shown lies
// between them.
struct RunningState {
    static constexpr float TIME_QUICK_RUN = 8;

    float maxSpeed = 0, maxAccel = 0, maxStamina = 0;
    float maxSpirit = 0;         // seconds of spurt
    float plusSpeed = 0;         // what a spurt adds
    float OrderAdjustSpeed = 0;  // grows while the racer is not where its strategy wants it to be
    float quickRunTime = 0;      // seconds used
    int PresentOrder = 1;        // all start level
    int CurrentBlockId = 0;      // of the shown position; 0 before the start
    Vector2 presentPosition{0}, presentVector{0};
    RunningParameter prevRunningParameter, nextRunningParameter;

    // Sets the maxima from its abilities, and puts it at rest with full stamina and spirit.
    void CalcRealParameterValues(int speed, int stamina, int accleration, int spirit);

    float PlusSpeed() const;
    float MaxSpeed() const;
    float SpiritOffset() const { return prevRunningParameter.spirit <= 0 ? 0 : PlusSpeed(); }
    bool activatedQuickRun(float goalPosition) const
    {
        return prevRunningParameter.position.x > goalPosition * 0.5f - 300;
    }

    void UpdateShiftPoint();  // on to the next step
    void CopySkipData(const ForSkipParameter& copy);

    // What is shown `deltaTime` seconds after the start of the step.
    void UpdatePresentPosition(float deltaTime);
    void UpdatePresentVector(float deltaTime);
};
