/*
 * Builds the game's version text and the addresses of its servers and pages. An address is looked
 * up in the settings under a name that may depend on the environment, with a path on the local
 * server as the default. The results are made anew at each call, so a change of Environment or
 * localServer shows in the next one.
 */
#include "framework/AppDefine.h"

#include "engine/Files.h"
#include "engine/NameOf.h"
#include "framework/GameSettings.h"
#include "framework/text/Format.h"

namespace {
bool IsReview() { return AppDefine::Environment == EnvironmentEnum::Review; }

std::string Address(const std::string& setting, const char* localPath)
{
    return GameSettings()->Text(setting, AppDefine::localServer + localPath);
}

std::string AddressNow(const std::string& setting, const char* localPath)
{
    // Review has settings of its own, such as REQUEST_URI_REVIEW; the other environments share
    // REQUEST_URI_PRODUCT.
    return Address(setting + (IsReview() ? "_REVIEW" : "_PRODUCT"), localPath);
}
}

std::string AppDefine::GetBundleVersion(const std::string& version)
{
    // The remainder keeps the last part to four digits, so builds that are 10000 apart get the
    // same text.
    return Format("{0}.{1:0000}", {version.empty() ? releaseVersion : version, serialVersion % 10000});
}

void AppDefine::NextEnvironment()
{
    // Needs members numbered from 0 without gaps: with five of them, Review is 4, and (4 + 1) % 5
    // leads back to Development.
    const auto count = static_cast<int>(MembersOf<EnvironmentEnum>().size());
    Environment = static_cast<EnvironmentEnum>((static_cast<int>(Environment) + 1) % count);
}
std::string AppDefine::ENVIROMENT() { return IsReview() ? "REVIEW" : "PRODUCT"; }

std::string AppDefine::REQUEST_URI() { return AddressNow("REQUEST_URI", "/api/v1/"); }
std::string AppDefine::DOWNLOAD_REQUEST() { return AddressNow("DOWNLOAD_REQUEST_URI", "/assets/"); }
// Names the PRODUCT setting itself, so Review asks at the same place as the others.
std::string AppDefine::VERSION_URI() { return Address("DOWNLOAD_REQUEST_URI_PRODUCT", "/assets/"); }
std::string AppDefine::HELP_POST_URI() { return Address("HELP_POST_URI", "/help/"); }
// The first test is needed: before the local server runs, its address is empty, and every text
// starts with an empty one.
bool AppDefine::KeepsLetters() { return PlaysAtHome() && HELP_POST_URI().starts_with(localServer); }
std::string AppDefine::HELP_AUTH() { return GameSettings()->Text("HELP_AUTH"); }

std::string AppDefine::DREVALT_WEB() { return AddressNow("DREVALT_WEB_URI", "/web/"); }
std::string AppDefine::LINK_EULA() { return DREVALT_WEB() + "s/common/eula.html"; }
std::string AppDefine::LINK_PRIVACY_POLYCY() { return DREVALT_WEB() + "s/common/privacy.html"; }
std::string AppDefine::LINK_LEGAL() { return DREVALT_WEB() + "s/common/legal.html"; }
std::string AppDefine::LINK_HOW_TO_PLAY() { return DREVALT_WEB() + "s/common/android/how_to_play.html"; }
std::string AppDefine::LINK_FAQ() { return DREVALT_WEB() + "s/common/android/faq.html"; }
std::string AppDefine::LINK_NEWS() { return DREVALT_WEB() + "#/app_notifications"; }
std::string AppDefine::LINK_OFFICIAL() { return Address("LINK_OFFICIAL", "/web/"); }
std::string AppDefine::LINK_TWITTER() { return Address("LINK_TWITTER", "/web/"); }
std::string AppDefine::STORE_LINK() { return Address("STORE_LINK", "/web/"); }

std::string AppDefine::ScreenShotPath() { return Files::PersistentDataPath() + "/screenshots"; }
void AppDefine::Initialize() { Files::MakeFolder(ScreenShotPath()); }
