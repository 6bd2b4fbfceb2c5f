/*
 * Brings the player to the title screen. LoadTitle changes the world without a fade of its own;
 * the other two ways go through BackToTitle, which darkens the screen, clears bundles and UI and
 * loads the title. It leaves the screen dark, so its callers have to fade in.
 */
#include "home/WorldLevelManager.h"

#include "engine/App.h"
#include "engine/NameOf.h"
#include "framework/AudioManager2.h"
#include "net/AssetBundleManager.h"
#include "net/LocalData.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ui/LoadingManager.h"

namespace {
const ComponentType<WorldLevelManager> kType;

constexpr float kFadeInSeconds = 0.2f;

void ClearLayers()
{
    LevelManager2::Instance()->ClearAllUI();
    LevelManager2::Instance()->ClearRootObjectDontDestroy();
}
}

const WorldLoader::Finder WorldLevelManager::kFinder([]() -> WorldLoader& { return *Instance(); });

Routine WorldLevelManager::LoadTitleWorld()
{
    co_await App::Current().stage().Load(NameOf(SceneEnum::Title_Scene));
}

Routine WorldLevelManager::LoadTitle()
{
    _currentSceneEnum = ::CurrentSceneEnum::Title;
    co_await LoadTitleWorld();
    // Here the layers go only once the title is loaded; BackToTitle clears them earlier, behind
    // the dark plane.
    ClearLayers();
    co_await NextFrame();
}

Routine WorldLevelManager::ReLoadTitle()
{
    co_await BackToTitle();
    FadeManager::Instance()->ExecuteFadeIn(kFadeInSeconds);
}

Routine WorldLevelManager::LoadTitleAndDeleteAllData()
{
    co_await BackToTitle();
    // The data goes only after the old world has been replaced.
    LocalData::DeleteAll();
    FadeManager::Instance()->ExecuteFadeIn(kFadeInSeconds);
}

Routine WorldLevelManager::BackToTitle()
{
    _currentSceneEnum = ::CurrentSceneEnum::Title;
    LoadingManager::Instance()->Show(LoadingManager::ShowType::FadeParallel);
    co_await FadeManager::Instance()->FadeOut(SortingOrderEnum::FadePlane);
    AssetBundleManager::ClearAllAssetBundle();
    ClearLayers();
    co_await NextFrame();
    AudioManager2::Instance()->ReLoadAllSounds();
    co_await LoadTitleWorld();
}
