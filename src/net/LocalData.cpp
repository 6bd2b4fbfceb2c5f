#include "net/LocalData.h"

#include "engine/Files.h"
#include "engine/Preferences.h"
#include "engine/device/GameServices.h"
#include "framework/CacheManager.h"
#include "framework/GameConstants.h"
#include "net/AssetBundleManager.h"
#include "store/PlayerPrefRepository.h"

void LocalData::DeleteAll()
{
    for (const char* const folder : {"/EFKAFOE12pokeDDfie", "/__DB__"})
        Files::DeleteFolder(Files::PersistentDataPath() + folder);
    Preferences::Delete("IsOptOut");
    CacheManager::ClearAllCacheClass();
    AssetBundleManager::ClearAllAssetBundle();
    GameServices::Get().ResetAchievements(nullptr);

    for (const char* const option : {GameConstants::OPTION_NOTIFICATION, GameConstants::OPTION_APMAX,
                                     GameConstants::OPTION_BGM, GameConstants::OPTION_SE})
        PlayerPrefRepository::SetValue(option, true, "");
    PlayerPrefRepository::Get()->SaveSync(true);
}
