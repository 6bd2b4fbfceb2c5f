/*
 * Signs the player in to the game services, tells the outside services who he is, and reports
 * achievements. ReportLogIn signs in first and then, unless he has opted out, names him to the
 * services and reports the start. ReportAchievement sends nothing until sign-in has succeeded.
 */
#include "social/SocialManager.h"

#include "data/GameUserAchievementModel.h"
#include "engine/Fills.h"
#include "engine/Preferences.h"
#include "engine/device/GameServices.h"
#include "engine/device/Reports.h"
#include "framework/Privacy.h"

namespace {
constexpr const char* kLoggedOut = "DidLogOut";
// Counts the attempts after the first: `retries` runs 3, 2, 1, 0 if they keep failing.
constexpr int RETRY_TIMES = 3;

const Fills kReport{GameUserAchievementModel::ReportAchievement, SocialManager::ReportAchievement};

// Tries again `retries` times. `callback` hears of each attempt but the last one.
void Report(const std::string& id, const GameServices::Done& callback, int retries)
{
    GameServices::Get().Report(id, [=](bool hasSucceeded) {
        if (retries == 0) return;
        callback(hasSucceeded);
        if (!hasSucceeded) Report(id, callback, retries - 1);
    });
}

void SignInNow()
{
    GameServices::Get().SignIn([](bool hasSucceeded) {
        if (hasSucceeded) GameServices::Get().ShowBanners(true);
    });
}
}

void SocialManager::SetSDKParameter(const std::string& clientCode)
{
    CrashReports::Get().SetUserId(clientCode);
    OfferWall::Get().SetUserId(clientCode);
    Analytics::Get().SetUserId(clientCode);
}

// The opt-out does not affect signing in, which comes first. The user id is set before "start", so
// that the event is reported under it.
void SocialManager::ReportLogIn(const std::string& clientCode)
{
    SignIn();
    if (Privacy::IsOptOut()) return;
    SetSDKParameter(clientCode);
    Analytics::Get().Report("start");
}

void SocialManager::SignIn()
{
    if (GameServices::Get().IsAvailable() && !SocialSettings::DidLogOut()) SignInNow();
}

// Does not look at DidLogOut, unlike SignIn, so sign-in starts here even for a player who has left
// the services.
void SocialManager::ShowView()
{
    if (!GameServices::Get().IsSignedIn()) SignInNow();
    GameServices::Get().ShowAchievements();
}

void SocialManager::ReportAchievement(const std::string& id, const std::function<void(bool)>& callback)
{
    if (GameServices::Get().IsSignedIn()) Report(id, callback, RETRY_TIMES);
}

bool SocialSettings::DidLogOut() { return Preferences::Get(kLoggedOut) == 1; }
void SocialSettings::SetLogOut(bool isLogOut) { Preferences::Set(kLoggedOut, isLogOut); }
