/*
 * Keeps the action points and the moment from which the next one is counted. Each frame turns the
 * time passed on the server's clock into points and passes a changed count to UserModel. Spending
 * points or receiving a new count restarts the clock if the points were full, and otherwise leaves
 * the running wait alone.
 */
#include "ui/ActionPointManager.h"

#include <algorithm>
#include <limits>

#include "data/ServerTime.h"
#include "data/UserModel.h"
#include "engine/Fills.h"
#include "framework/AppManager.h"
#include "framework/text/Format.h"

namespace {
const ComponentType<ActionPointManager> kType;

// UserEntity and AppManager declare these slots, and the functions given here connect them to the
// manager.
const Fills kStart{UserEntity::StartActionPoints, [](int points, int maximum, int secondsPerPoint, DateTime since) {
                       ActionPointManager::Instance()->Initialize(points, maximum, secondsPerPoint, since);
                   }};
const Fills kSecondsToFull{AppManager::SecondsToFullActionPoints,
                           [] { return ActionPointManager::Instance()->GetSecondsToMaxRecovery(); }};
}

void ActionPointManager::Initialize(int points, int maximum, int secondsPerPoint, DateTime since)
{
    nowActivePoints = points;
    maxActivePoint = maximum;
    apRecoverySeconds = secondsPerPoint;
    lastRecoveryTime = since;
}

void ActionPointManager::UpdateActionPoint(int nowPoint)
{
    const auto self = Instance();
    const bool wasClockAhead = self->SecondsSinceRecovery() < 0;
    // Judged by the old count, so this has to come before the new one is stored. Full points have
    // no wait running, so it begins now. A start that lies in the future is replaced too, as it
    // would delay the next point.
    if (self->IsFull() || wasClockAhead) self->lastRecoveryTime = ServerTime::UtcNow();
    self->nowActivePoints = nowPoint;
}

bool ActionPointManager::UseActionPoint(int usePoint, DateTime now)
{
    // With 5 points a cost of 4 leaves 1, while a cost of 5 is refused and changes nothing.
    if (nowActivePoints <= usePoint) return false;
    // Has to precede the subtraction, after which the points may no longer count as full.
    if (IsFull()) lastRecoveryTime = now;
    nowActivePoints -= usePoint;
    return true;
}

void ActionPointManager::OnFrame()
{
    const int before = nowActivePoints;
    // Catches up on several points at once. At 300 seconds each, 650 seconds give two points, and
    // the start moves on by 600, so the remaining 50 count towards the third. Setting the start to
    // the present would lose them.
    while (!IsFull() && SecondsSinceRecovery() > apRecoverySeconds) {
        lastRecoveryTime = lastRecoveryTime.AddSeconds(apRecoverySeconds);
        ++nowActivePoints;
    }
    if (nowActivePoints != before) UserModel::UpdateActionPoint(nowActivePoints);
}

std::string ActionPointManager::GetRestRecoveryTimeLabel() const
{
    if (IsFull()) return "00:00";
    // Cut to whole seconds and held at zero when the point is overdue: 299.9 seconds left show as
    // "04:59".
    const auto seconds = static_cast<std::int64_t>(std::max(0.0, apRecoverySeconds - SecondsSinceRecovery()));
    return Format("{0:00}:{1:00}", {seconds / 60 % 60, seconds % 60});
}

int ActionPointManager::GetSecondsToMaxRecovery() const
{
    if (IsFull()) return 0;
    // Two points missing at 300 seconds each, with 100 seconds already passed, make 600 - 100 =
    // 500.
    const auto seconds = std::int64_t{maxActivePoint - nowActivePoints} * apRecoverySeconds -
                         static_cast<std::int64_t>(SecondsSinceRecovery());
    // Avoids an overflow: before the first reply, ServerTime is far in the past.
    return static_cast<int>(std::min<std::int64_t>(seconds, std::numeric_limits<int>::max()));
}

double ActionPointManager::SecondsSinceRecovery() const { return SecondsBetween(lastRecoveryTime, ServerTime::UtcNow()); }
