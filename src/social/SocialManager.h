#pragma once

#include <functional>
#include <string>

// The game's link to outside services: analytics, offers, crash reports, and the platform's game services.
namespace SocialManager {
void SetSDKParameter(const std::string& clientCode);  // tells them who plays
void ReportLogIn(const std::string& clientCode);      // signs in, and, without an opt-out, reports player and start

// ---- Achievements, on the platform's game services
void SignIn();  // does nothing if the player has signed out before
void ShowView();
// Does nothing if the player is not signed in. Tries up to four times; `callback` hears of the first three.
void ReportAchievement(const std::string& id, const std::function<void(bool hasSucceeded)>& callback);
}

// Whether the player has left the game services. Then the game does not sign him in by itself.
namespace SocialSettings {
bool DidLogOut();
void SetLogOut(bool isLogOut);
}
