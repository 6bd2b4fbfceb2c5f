#include "framework/GameManager.h"

#include "engine/App.h"
#include "framework/CacheManager.h"

namespace {
const ComponentType<GameManager> kType;
}

void GameManager::OnCreate()
{
    if (!RemoveSecond()) Host()->Parent()->KeepAcrossScenes();
}

void GameManager::OnDestroy()
{
    // A second one goes at once, and must not take the player's tables along.
    if (App::Current().stage().FindComponents<GameManager>().size() < 2) CacheManager::ClearAllCacheClass();
}
