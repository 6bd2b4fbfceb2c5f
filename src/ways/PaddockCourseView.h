#pragma once

#include <string>

#include "framework/BaseView.h"
#include "framework/enums/RacecourseEnums.h"

// The ring where the slugs of a race are shown.
class PaddockCourseView : public BaseView {
public:
    static std::string GetPaddockSceneName(RacecourseWeatherEnum weather);
};
