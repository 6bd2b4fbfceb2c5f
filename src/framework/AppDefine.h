#pragma once

#include <string>

// All but Review talk to the servers of Production.
enum class EnvironmentEnum { Development, Test, Production, Maintenance, Review };

// The game's version, and the addresses that it knows.
namespace AppDefine {

constexpr const char* productName = "どればると";
constexpr const char* releaseVersion = "1.0";
constexpr int serialVersion = 46721;  // of the build
constexpr const char* buildDate = "2017-11-29 15:39:46";

std::string GetBundleVersion(const std::string& version = "");  // "1.0.6721": empty is that of this release

inline EnvironmentEnum Environment = EnvironmentEnum::Production;
void NextEnvironment();    // after the last the first again
std::string ENVIROMENT();  // as the title shows it

// ---- Servers. The settings of the installation name them; without, all are this machine's own.
inline std::string localServer;  // "http://127.0.0.1:4711", as soon as it runs
inline bool PlaysAtHome() { return !localServer.empty(); }  // the farm lies on the player's own computer

std::string REQUEST_URI();
std::string DOWNLOAD_REQUEST();
std::string VERSION_URI();
std::string HELP_POST_URI();
bool KeepsLetters();        // the support desk is on this machine: nothing leaves it
std::string HELP_AUTH();  // the support desk's key, "address/token:…". Secret; empty when there is none

// ---- Pages for the browser
std::string DREVALT_WEB();
constexpr const char* LINK_BATTLE_RULES = "battle_rules.html";  // below DREVALT_WEB
constexpr const char* LINK_FRIENDS = "friends.html";
std::string LINK_EULA();
std::string LINK_PRIVACY_POLYCY();
std::string LINK_LEGAL();
std::string LINK_HOW_TO_PLAY();
std::string LINK_FAQ();
std::string LINK_NEWS();
std::string LINK_OFFICIAL();
std::string LINK_TWITTER();
std::string STORE_LINK();

// ---- The pictures that races leave, for the ending
std::string ScreenShotPath();
void Initialize();  // makes their folder

}
