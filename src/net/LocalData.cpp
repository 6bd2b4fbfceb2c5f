#include "net/LocalData.h"

#include "engine/Preferences.h"
#include "engine/device/GameServices.h"
#include "framework/CacheManager.h"
#include "net/AssetBundleManager.h"
#include "store/BaseTable.h"
#include "store/db/IRepository.h"
#include "ui/BootScenePresenter.h"

void LocalData::DeleteAll()
{
    BaseTable::DeleteAllFiles();
    Velko::DB::IRepository::DeleteAllFiles();
    Preferences::Delete("IsOptOut");
    CacheManager::ClearAllCacheClass();
    AssetBundleManager::ClearAllAssetBundle();
    GameServices::Get().ResetAchievements(nullptr);
    BootScenePresenter::CompleteOptions();
}
