#include "net/LocalData.h"

#include "data/UserAccountModel.h"
#include "engine/Preferences.h"
#include "engine/device/GameServices.h"
#include "framework/CacheManager.h"
#include "framework/state/GlobalValue.h"
#include "net/AssetBundleManager.h"
#include "store/BaseTable.h"
#include "store/PlayerPrefRepository.h"
#include "ui/BootScenePresenter.h"

namespace {
void Forget()
{
    CacheManager::ClearAllCacheClass();
    GlobalValue::selectedRacerId = 0;  // an id of the old farm
    PlayerPrefRepository::Get()->SaveSync();  // writes the now empty table, after any save that is still running
}

void DeleteRest()
{
    Velko::DB::IRepository::DeleteAllFiles();
    Preferences::Delete("IsOptOut");
    AssetBundleManager::ClearAllAssetBundle();
    GameServices::Get().ResetAchievements(nullptr);
    BootScenePresenter::CompleteOptions();
}
}

void LocalData::DeleteAll()
{
    Forget();
    BaseTable::DeleteAllFiles();
    DeleteRest();
}

void LocalData::MoveTo(const ValueMap& account)
{
    Forget();  // without marks, the next start fetches all tables for the account that it finds
    UserAccountModel::Get()->UpdateAndSave(account);
    UserAccountModel::Get()->DeleteOtherFiles();
    DeleteRest();
}
