#pragma once

#include <string>

void ReportStep(const std::string& step);  // how far new players come, unless this one minds
