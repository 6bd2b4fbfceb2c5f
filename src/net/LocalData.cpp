#include "net/LocalData.h"

#include "engine/Preferences.h"
#include "engine/device/GameServices.h"
#include "framework/CacheManager.h"
#include "net/AssetBundleManager.h"
#include "store/BaseTable.h"
#include "store/PlayerPrefRepository.h"
#include "ui/BootScenePresenter.h"

void LocalData::DeleteAll()
{
    CacheManager::ClearAllCacheClass();
    PlayerPrefRepository::Get()->SaveSync(true);  // waits for what is still being written
    BaseTable::DeleteAllFiles();
    Velko::DB::IRepository::DeleteAllFiles();
    Preferences::Delete("IsOptOut");
    AssetBundleManager::ClearAllAssetBundle();
    GameServices::Get().ResetAchievements(nullptr);
    BootScenePresenter::CompleteOptions();
}
