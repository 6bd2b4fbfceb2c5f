#pragma once

#include <map>
#include <string>

#include "store/master/AssetBundle.h"

// A bundle, unpacked into the temporary folder. Its file begins with a line with its name. For each file in it follow a
// line with path, tab and size, and the content.
class UnpackedBundle : public AssetBundle {
public:
    static std::shared_ptr<AssetBundle> Open(const std::string& path);  // null when it is damaged

    Sprite LoadSprite(const std::string& name) const override;
    AudioClip LoadAudioClip(const std::string& name) const override;

private:
    bool Unpack(std::string_view content, const std::string& folder);

    std::map<std::string, std::string> _files;  // paths, by file name without extension
};
