#include "social/SocialManager.h"

#include "engine/device/Reports.h"
#include "social/Privacy.h"

void SocialManager::SetSDKParameter(const std::string& clientCode)
{
    CrashReports::Get().SetUserId(clientCode);
    OfferWall::Get().SetUserId(clientCode);
    Analytics::Get().SetUserId(clientCode);
}

void SocialManager::ReportLogIn(const std::string& clientCode)
{
    if (Privacy::IsOptOut()) return;
    SetSDKParameter(clientCode);
    Analytics::Get().Report("start");
}
