#pragma once

#include <string>

#include "Http.h"
#include "data/Master.h"
#include "store/cipher/Settings.h"

namespace server {
// What the game downloads: its version, the master data and the bundles.
class Content {
public:
    Content(const Master& master, const Settings& settings, std::string bundleFolder);

    HttpReply Answer(const std::string& path) const;
    static HttpReply Page(const std::string& folder, const std::string& path);  // for the browser

private:
    const Master& _master;
    std::string _bundleFolder, _sealedMaster;
};
}
