#pragma once

#include <memory>
#include <string>

#include "store/master/AssetBundle.h"

// Caches the open bundles, by file name. Pictures and sounds from a bundle remain valid after it was cleared.
namespace AssetBundleManager {
std::shared_ptr<AssetBundle> LoadAssetBundle(const std::string& assetBundlePath);  // null when it is damaged

void ClearAssetBundle(const std::string& assetBundleName);
void ClearAssetBundleNotT_G(const std::string& assetBundleName);  // keeps those of the farm and the training camp
void ClearAllAssetBundle();
}
