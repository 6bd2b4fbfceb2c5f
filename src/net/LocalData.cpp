#include "net/LocalData.h"

#include "engine/Preferences.h"
#include "engine/device/GameServices.h"
#include "framework/CacheManager.h"
#include "framework/GlobalValue.h"
#include "net/AssetBundleManager.h"
#include "store/BaseTable.h"
#include "store/PlayerPrefRepository.h"
#include "ui/BootScenePresenter.h"

void LocalData::DeleteAll()
{
    CacheManager::ClearAllCacheClass();
    GlobalValue::selectedRacerId = 0;  // of another farm
    PlayerPrefRepository::Get()->SaveSync();  // waits for what is still being written
    BaseTable::DeleteAllFiles();
    Velko::DB::IRepository::DeleteAllFiles();
    Preferences::Delete("IsOptOut");
    AssetBundleManager::ClearAllAssetBundle();
    GameServices::Get().ResetAchievements(nullptr);
    BootScenePresenter::CompleteOptions();
}
