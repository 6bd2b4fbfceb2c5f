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
    // A second instance is destroyed at once. That must not clear the player's data.
    if (App::Current().stage().FindComponents<GameManager>().size() < 2) CacheManager::ClearAllCacheClass();
}
