/*
 * Runs the changes between worlds and the way back to the title. Go keeps one way at a time and
 * has it watched for failure. A way darkens the screen with LeaveWorld before it loads, and
 * ComeToLight brings the light back; both keep their fade in _fade.
 */
#include "ways/WorldLevelManager.h"

#include "engine/App.h"
#include "engine/Fills.h"
#include "engine/NameOf.h"
#include "framework/AudioManager2.h"
#include "framework/GameConstants.h"
#include "net/AssetBundleManager.h"
#include "net/LocalData.h"
#include "ui/CommentaryManager.h"
#include "ui/CommonView.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ui/LoadingManager.h"

namespace {
const ComponentType<WorldLevelManager> kType;
const Fills kWayToTheTitle{WorldLoader::Get, []() -> WorldLoader& { return *WorldLevelManager::Instance(); }};

constexpr float kFadeInSeconds = 0.2f;

void ClearLayers()
{
    CommentaryManager::Instance()->ShowWindow(false);
    LevelManager2::Instance()->ClearAllUI();
    LevelManager2::Instance()->ClearRootObjectDontDestroy();
}

Routine WatchForFailure(Running way)
{
    co_await Until([way] { return !way.IsRunning(); });
    // An error alone is not enough: the window opens only if FadeManager still reports a fade when
    // the way has ended.
    if (way.run()->error() && FadeManager::IsFading().Value())
        CommonView::CreateErrorWindowReLoadTitle(GameConstants::DialogMessage::BackToTitle);
}
}

void WorldLevelManager::Go(Routine way)
{
    // The previous way is stopped first, so that two of them never change the world at the same
    // time.
    _way.Stop();
    _way = Start(std::move(way));
    OfferTitleOnFailure(_way);
}

void WorldLevelManager::OfferTitleOnFailure(Running way) { Start(WatchForFailure(std::move(way))); }

// Waits for a fade in progress first: meanwhile FadeManager would end another one at once.
Routine WorldLevelManager::LeaveWorld()
{
    co_await _fade;
    // Stored before it is awaited, so another LeaveWorld that starts meanwhile waits for this
    // fade.
    _fade = FadeManager::Instance()->ExecuteFadeOut();
    co_await _fade;
    // Left until the fade-out is over, when the old world can no longer be seen.
    ClearAssetBundleNotT_G();
}

Running WorldLevelManager::ComeToLight()
{
    // Does not wait for the fade: the caller may await the returned Running or simply carry on.
    _fade = FadeManager::Instance()->ExecuteFadeIn(kFadeInSeconds);
    return _fade;
}

// ---- The title

Routine WorldLevelManager::LoadTitleWorld()
{
    co_await App::Current().stage().Load(NameOf(SceneEnum::Title_Scene));
}

Routine WorldLevelManager::LoadTitle()
{
    _currentSceneEnum = ::CurrentSceneEnum::Title;
    ClearLayers();  // no screen outlives its world
    co_await NextFrame();
    co_await LoadTitleWorld();
}

Routine WorldLevelManager::ReLoadTitle()
{
    co_await BackToTitle();
    ComeToLight();
}

Routine WorldLevelManager::LoadTitleAndDeleteAllData()
{
    co_await BackToTitle();
    // Deleted after the title has loaded but before the fade-in, so the player sees the title only
    // once the data is gone.
    LocalData::DeleteAll();
    ComeToLight();
}

Routine WorldLevelManager::BackToTitle()
{
    _currentSceneEnum = ::CurrentSceneEnum::Title;
    LoadingManager::Instance()->Show(LoadingManager::ShowType::FadeParallel);
    co_await LeaveWorld();
    AssetBundleManager::ClearAllAssetBundle();
    ClearLayers();
    co_await NextFrame();
    AudioManager2::Instance()->ReLoadAllSounds();
    co_await LoadTitleWorld();
}
