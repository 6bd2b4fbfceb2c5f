#include "Content.h"

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <iterator>
#include <regex>

#include "store/cipher/Transport.h"

namespace fs = std::filesystem;

Content::Content(const Master& master, const Settings& settings, std::string bundleFolder)
    : _master(master), _bundleFolder(std::move(bundleFolder)),
      _sealedMaster(Transport::SealDocument(master.Document(), settings.masterDataKey))
{
}

HttpReply Content::Answer(const std::string& path) const
{
    if (path == "version.json")
        return {.body = R"({"version-android":{"id":1,"serialVersion":46721,"isForceUpdate":false,"pinned":0}})"};
    if (path == "encryptMasterData.json") return {.body = _sealedMaster};

    // AssetBundles/banners/Android/banner_gacha_4.bundle. Only what the master data name is looked for on the disk.
    const std::string name = fs::path(path).stem();
    const auto asset = std::ranges::find(_master.assets, name, &AssetVersion::fileName);
    if (path.starts_with("AssetBundles/") && asset != _master.assets.end())
        return {.body = Bundle(name), .type = "application/octet-stream"};
    return {.status = 404};
}

HttpReply Content::Page(const std::string& folder, const std::string& path)
{
    static const std::regex kPlain("([a-z_]+/)*[a-z_]+\\.html");  // and nothing that leads out of the folder
    std::ifstream file(std::regex_match(path, kPlain) ? folder + path : "", std::ios::binary);
    if (!file) return {.status = 404};
    return {.body = std::string(std::istreambuf_iterator<char>(file), {}), .type = "text/html; charset=utf-8"};
}

std::string Content::Bundle(const std::string& fileName) const
{
    std::string bundle = "slug-farm bundle 1 " + fileName + "\n";
    const fs::path folder = fs::path(_bundleFolder) / fileName;
    std::vector<fs::path> files;
    if (fs::is_directory(folder))
        for (const auto& entry : fs::recursive_directory_iterator(folder))
            if (entry.is_regular_file()) files.push_back(entry.path());
    std::ranges::sort(files);
    for (const fs::path& path : files) {
        std::ifstream file(path, std::ios::binary);
        const std::string content(std::istreambuf_iterator<char>(file), {});
        bundle += fs::relative(path, folder).generic_string() + '\t' + std::to_string(content.size()) + '\n' + content;
    }
    // The game takes anything this short for a failure.
    constexpr std::size_t kShortest = 64;
    bundle.resize(std::max(bundle.size(), kShortest), '\n');
    return bundle;
}
