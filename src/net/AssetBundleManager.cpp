/*
 * Hands out shared bundles from one map whose key is the file's stem. "a/cow.bundle" and
 * "b/cow.bundle" both give "cow", so the second path gets the bundle that the first one opened.
 */
#include "net/AssetBundleManager.h"

#include <filesystem>
#include <map>

#include "engine/Fills.h"
#include "net/UnpackedBundle.h"

namespace {
// By file name. Null stands for a damaged bundle, so that it is not read again.
std::map<std::string, std::shared_ptr<AssetBundle>> caches;

const Fills kOpen{AssetBundle::open, AssetBundleManager::LoadAssetBundle};
}

std::shared_ptr<AssetBundle> AssetBundleManager::LoadAssetBundle(const std::string& assetBundlePath)
{
    const std::string name = std::filesystem::path(assetBundlePath).stem();
    const auto known = caches.find(name);
    // The right side of the assignment runs first, so if Open throws, no entry is left behind.
    return known != caches.end() ? known->second : caches[name] = UnpackedBundle::Open(assetBundlePath);
}

void AssetBundleManager::ClearAssetBundle(const std::string& assetBundleName)
{
    const auto known = caches.find(assetBundleName);
    // A null entry stays, so only ClearAllAssetBundle lets a damaged bundle be tried again.
    if (known != caches.end() && known->second) caches.erase(known);
}

void AssetBundleManager::ClearAssetBundleNotT_G(const std::string& assetBundleName)
{
    const auto has = [&](const char* word) { return assetBundleName.find(word) != assetBundleName.npos; };
    // The underscores count: "bg_garden_1" is kept, "garden_1" is not.
    if (!has("_garden_") && !has("_training_")) ClearAssetBundle(assetBundleName);
}

void AssetBundleManager::ClearAllAssetBundle() { caches.clear(); }
