#pragma once

#include <string>

// The game's way to the companies around it.
namespace SocialManager {
void SetSDKParameter(const std::string& clientCode);  // who plays
void ReportLogIn(const std::string& clientCode);      // the same, and that he begins; unless he minds
}
