#pragma once

#include <memory>
#include <string>

#include "store/master/AssetBundle.h"

// The bundles that are open, by their files' names. What was taken from one can be used as long as anybody holds it.
namespace AssetBundleManager {
std::shared_ptr<AssetBundle> LoadAssetBundle(const std::string& assetBundlePath);  // none when it is damaged

void ClearAssetBundle(const std::string& assetBundleName);
void ClearAssetBundleNotT_G(const std::string& assetBundleName);  // but the farm and the training camp stay
void ClearAllAssetBundle();
}
