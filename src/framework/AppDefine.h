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

std::string GetBundleVersion(const std::string& version = "");  // "1.0.6721"; an empty version is this release's

inline EnvironmentEnum Environment = EnvironmentEnum::Production;
void NextEnvironment();    // the last one is followed by the first
std::string ENVIROMENT();  // as the title shows it

// ---- Servers, from the installation's settings. By default, all of them are the game's own server on this machine
inline std::string localServer;  // "http://127.0.0.1:4711", as soon as it runs
inline bool PlaysAtHome() { return !localServer.empty(); }  // the player's data are on this computer

std::string REQUEST_URI();
std::string DOWNLOAD_REQUEST();
std::string VERSION_URI();
std::string HELP_POST_URI();
bool KeepsLetters();        // letters to the support desk stay on this machine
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

// ---- Screenshots of races, which the ending shows
std::string ScreenShotPath();
void Initialize();  // makes their folder

}
