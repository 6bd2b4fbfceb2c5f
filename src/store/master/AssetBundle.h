#pragma once

#include <functional>
#include <memory>
#include <string>

#include "engine/draw/Sprite.h"
#include "engine/sound/AudioClip.h"

// Pictures and sounds that were downloaded together, by their names.
class AssetBundle {
public:
    virtual ~AssetBundle() = default;
    virtual Sprite LoadSprite(const std::string& name) const = 0;  // empty when there is none of that name
    virtual AudioClip LoadAudioClip(const std::string& /*name*/) const { return {}; }

    // Returns the bundle at `path`, opening it if needed; null when the file is damaged. Set by AssetBundleManager.
    inline static std::function<std::shared_ptr<AssetBundle>(const std::string& path)> open;
};
