/*
 * Splits the text of a bundle into separate files in a temporary folder, then finds sprites and
 * sounds there by name. Open returns the object only if Unpack accepts the whole content, and both
 * lookups rely on the map that Unpack has filled. A name that is not in the map gives an empty
 * object.
 */
#include "net/UnpackedBundle.h"

#include <charconv>
#include <filesystem>
#include <fstream>

#include "engine/Files.h"
#include "engine/Log.h"

namespace fs = std::filesystem;

std::shared_ptr<AssetBundle> UnpackedBundle::Open(const std::string& path)
{
    const auto bundle = std::make_shared<UnpackedBundle>();
    const std::string folder = Files::TemporaryCachePath() + "/bundles/" + fs::path(path).filename().string();
    if (bundle->Unpack(Files::ReadText(path), folder)) return bundle;
    Log::Error("a bundle is damaged: " + path);
    return nullptr;
}

bool UnpackedBundle::Unpack(std::string_view content, const std::string& folder)
{
    constexpr std::string_view kFirstWords = "slug-farm bundle 1 ";
    const auto firstLine = content.find('\n');
    if (!content.starts_with(kFirstWords) || firstLine == content.npos) return false;
    content.remove_prefix(firstLine + 1);

    // An empty line ends the list, just as the end of the content does.
    while (!content.empty() && content.front() != '\n') {
        const auto tab = content.find('\t'), line = content.find('\n');
        // A missing tab gives npos, the largest value, so the first test catches that too.
        if (tab > line || line == content.npos) return false;
        std::size_t size = 0;
        const auto [end, error] = std::from_chars(content.data() + tab + 1, content.data() + line, size);
        // The number must reach up to the line break, so "12x" fails. With 10 bytes left after the
        // line, a size of 11 is refused.
        if (error != std::errc() || end != content.data() + line || size > content.size() - line - 1) return false;

        const fs::path name = fs::path(content.substr(0, tab)).filename();  // never outside of the folder
        const std::string file = folder + "/" + name.string();
        Files::MakeFolder(folder);
        std::ofstream(file, std::ios::binary) << content.substr(line + 1, size);
        _files[name.stem()] = file;
        content.remove_prefix(line + 1 + size);
    }
    return true;
}

Sprite UnpackedBundle::LoadSprite(const std::string& name) const
{
    const auto file = _files.find(name);
    return file == _files.end() ? Sprite() : Sprite(fs::path(file->second).replace_extension());
}

AudioClip UnpackedBundle::LoadAudioClip(const std::string& name) const
{
    const auto file = _files.find(name);
    return file == _files.end() ? AudioClip() : AudioClip::Load(file->second);
}
