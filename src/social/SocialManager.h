#pragma once

#include <functional>
#include <string>

// The game's way to the companies around it.
namespace SocialManager {
void SetSDKParameter(const std::string& clientCode);  // who plays
void ReportLogIn(const std::string& clientCode);      // the same, and that he begins; unless he minds

// ---- Achievements, on the platform's game services
void SignIn();  // unless the player has left them
void ShowView();
// Hears of each failure, and is tried again three times. Nobody answers a player who is not signed in.
void ReportAchievement(const std::string& id, const std::function<void(bool hasSucceeded)>& callback);
}

// Whether the player has left the game services. Then the game does not sign him in by itself.
namespace SocialSettings {
bool DidLogOut();
void SetLogOut(bool isLogOut);
}
