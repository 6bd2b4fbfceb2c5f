#pragma once

#include <map>
#include <string>

#include "store/master/AssetBundle.h"

// A bundle whose files lie in the temporary folder. It begins with a line with its name; then follow, for each file, its
// path, a tab, its size, and the file itself.
class UnpackedBundle : public AssetBundle {
public:
    static std::shared_ptr<AssetBundle> Open(const std::string& path);  // none when it is damaged

    Sprite LoadSprite(const std::string& name) const override;
    AudioClip LoadAudioClip(const std::string& name) const override;

private:
    bool Unpack(std::string_view content, const std::string& folder);

    std::map<std::string, std::string> _files;  // by their names without an ending
};
