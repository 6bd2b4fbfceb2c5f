#pragma once

#include <string>

void ReportStep(const std::string& step);  // reports a step of the tutorial, unless the player has opted out
