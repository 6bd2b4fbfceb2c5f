#pragma once

#include "engine/Templates.h"
#include "framework/text/Format.h"
#include "race/course/Course.h"

// Adds the course of a race to the scene, without the objects beside the track.
inline Handle<Course> PlaceCourse(int placeId, RacecourseWeatherEnum weather)
{
    const std::string path = Format("Prefabs/ForScene/Course_{0}_{1}", {placeId, static_cast<int>(weather)});
    return Templates::Load(path)->Clone()->Get<Course>();
}
