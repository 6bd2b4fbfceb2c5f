#include "race/presentation/FollowAbreast.h"

#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <glm/trigonometric.hpp>

#include "engine/space/Camera.h"
#include "engine/ui/Screen.h"
#include "framework/GameDataManager.h"
#include "race/course/Course.h"

namespace {
const ComponentType<FollowAbreast> kType;

constexpr float kAroundBoth = 6;                              // metres
constexpr float kLastEffort = 150, kRunOut = 20, kBack = 80;  // before the goal, and behind it
}

// Over the line with the one that it shows, and then back there, where the others come in. From two that are apart it
// moves away, and up. At the goal it is nearer, and looks down on both: neither covers the other.
void FollowAbreast::Ride(float)
{
    const Vector2 own = Own(), other = Other(), middle = (own + other) / 2.0f;
    const float goal = GameDataManager::Instance()->_goalPosition, apart = std::abs(own.x - other.x);
    const float scale = 1 - Nearer * glm::smoothstep(goal - kLastEffort, goal - kArriving, own.x);
    const float back = glm::smoothstep(goal + kRunOut, goal + kBack, own.x);
    const float run = StopsAtGoal ? std::min(middle.x, goal) : std::lerp(middle.x, goal, back);
    const float ahead = std::max(LookAhead * scale - apart / 2, 0.0f) * (1 - back);

    const auto course = Course::Find();
    const Vector3 foot = course->At({run, middle.y});
    const Vector3 eye = EyeAt(run) + Vector3(0, Height / scale - Height, 0) - foot;
    const Vector3 seen = course->At({run + ahead, middle.y}) + Vector3(0, LookAbove * scale, 0) - foot;
    const float width = Width * scale, away = std::max((apart + kAroundBoth) / width, 1.0f);
    Host()->SetWorldPosition(foot + eye * away);
    Host()->TurnTo(foot + seen * away);

    const float high = width * Screen::kSize.y / Screen::kSize.x;
    Host()->GetBelow<Camera>().front()->fieldOfView = glm::degrees(2 * std::atan(high / 2 / glm::distance(eye, seen)));
}
