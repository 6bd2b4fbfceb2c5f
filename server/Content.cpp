/*
 * Answers downloads from three sources: a fixed version text, master data sealed once at the
 * start, and bundles packed anew for each request. Page() is separate and reads plain files from a
 * folder. Whatever is not found gets a 404.
 */
#include "Content.h"

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <iterator>
#include <regex>

#include "Bundle.h"
#include "store/cipher/Transport.h"

namespace server {
namespace fs = std::filesystem;

// Keeps only a reference to the master data, which must therefore outlive this object.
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

    // AssetBundles/banners/Android/banner_gacha_4.bundle. Serves only bundles that the master data name.
    const std::string name = fs::path(path).stem();
    const auto asset = std::ranges::find(_master.assets, name, &AssetVersion::fileName);
    // The name has lost its folders and ending, so only banner_gacha_4 is looked up in the bundle
    // folder.
    if (path.starts_with("AssetBundles/") && asset != _master.assets.end())
        return {.body = Bundle::Pack(_bundleFolder + '/' + name), .type = "application/octet-stream"};
    return {.status = 404};
}

HttpReply Content::Page(const std::string& folder, const std::string& path)
{
    if (path.empty()) return Page(folder, "index.html");
    static const std::regex kPlain("([a-z_]+/)*[a-z_]+\\.(html|css|json)");  // and nothing that leads out of the folder
    std::smatch parts;
    if (!std::regex_match(path, parts, kPlain)) return {.status = 404};
    // The path is appended as it is, so the folder must end in a slash.
    std::ifstream file(folder + path, std::ios::binary);
    if (!file) return {.status = 404};
    const std::string ending = parts[2];
    return {.body = std::string(std::istreambuf_iterator<char>(file), {}),
            .type = (ending == "json" ? "application/" : "text/") + ending + "; charset=utf-8"};
}
}
