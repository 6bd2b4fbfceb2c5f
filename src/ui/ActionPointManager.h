#pragma once

#include "engine/DateTime.h"
#include "framework/Singleton.h"

// The owner's action points. They grow back one by one, by the server's clock, and each reply says how many there are.
class ActionPointManager : public Singleton<ActionPointManager> {
public:
    void Initialize(int points, int maximum, int secondsPerPoint, DateTime since);
    static void UpdateActionPoint(int nowPoint);
    bool UseActionPoint(int usePoint, DateTime now);  // one at least must be left

    int NowActivePoints() const { return nowActivePoints; }  // can be above the maximum
    std::string GetRestRecoveryTimeLabel() const;            // "04:59" until the next one
    int GetSecondsToMaxRecovery() const;

    void OnFrame() override;

private:
    bool IsFull() const { return nowActivePoints >= maxActivePoint; }
    double SecondsSinceRecovery() const;

    int apRecoverySeconds = 0, maxActivePoint = 0, nowActivePoints = 0;
    DateTime lastRecoveryTime;  // when the recovery of the next point began
};
