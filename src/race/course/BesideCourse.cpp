/*
 * Once at the start, turns the distance before the goal into metres run, places the object there
 * and turns it towards a point 8 m across the track.
 */
#include "race/course/BesideCourse.h"

#include "framework/state/GameDataManager.h"
#include "race/course/Course.h"

namespace {
const ComponentType<BesideCourse> kType;
constexpr float kMiddleOfTrack = 8;
}

void BesideCourse::OnStart()
{
    const auto course = Course::Find();
    const float run = GameDataManager::Instance()->_goalPosition - beforeGoal;
    Host()->SetWorldPosition(course->At({run, outward}) + Vector3(0, up, 0));
    Host()->TurnTo(course->At({run, kMiddleOfTrack}) + Vector3(0, lookUp, 0));
}
