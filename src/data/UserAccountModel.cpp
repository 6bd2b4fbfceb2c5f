/*
 * Changes the account by way of UpdateEntityField, which merges one named field into the row with
 * id 0 and saves at once, and judges builds and master data against what is stored.
 */
#include "data/UserAccountModel.h"

#include "engine/Time.h"
#include "framework/AppDefine.h"
#include "framework/ExNumber.h"
#include "framework/GameConstants.h"

// The header declares this instantiation extern, so it has to be defined once, here, or linking
// fails.
template std::shared_ptr<UserAccountModel> CacheManager::GetClass();

std::string UserAccountEntity::ContinuationExpireToString() const
{
    const auto expiry = DateTime::Parse(continuationExpire);
    return expiry ? GameConstants::String::ExpirationDate + Time::ToLocal(*expiry).Text("\nyyyy/MM/dd  HH：mm") : "";
}

bool UserAccountEntity::IsUpdateNewMasterVersion(const std::string& newMasterHash) const
{
    return masterHash.empty() || masterHash != newMasterHash;
}

void UserAccountModel::UpdateEntityField(const std::string& fieldName, const Value& fieldValue)
{
    const auto account = First();
    if (!account) return;
    account->UpdateField({{"id", 0}, {fieldName, fieldValue}});
    Save();
}

void UserAccountModel::UpdateLoginBonus(int continuationId, int totalId)
{
    UpdateEntityField(loginBonusContinuationIdName, continuationId);
    UpdateEntityField(loginBonusTotalIdName, totalId);
}

bool UserAccountModel::UpdateVersionFlag(const std::string& latestBuild, bool isForceUpdate)
{
    const bool isTooOld = isForceUpdate && ExNumber::ToInt(latestBuild, 0) > AppDefine::serialVersion;
    // Stored even when false, so that a flag set earlier is cleared once the build is accepted
    // again.
    UpdateVersionFlag(isTooOld);
    return isTooOld;
}
