#include "social/SocialManager.h"

#include "engine/device/Reports.h"

void SocialManager::SetSDKParameter(const std::string& clientCode)
{
    CrashReports::Get().SetUserId(clientCode);
    OfferWall::Get().SetUserId(clientCode);
    Analytics::Get().SetUserId(clientCode);
}
