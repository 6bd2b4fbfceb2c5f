/*
 * Keeps the choice in the preferences, and a second copy of it in a service that Privacy::IsOptOut
 * reads.
 */
#include "framework/Privacy.h"

#include "engine/App.h"
#include "engine/Preferences.h"

namespace {
constexpr const char* kOptOut = "IsOptOut";

// Lives as long as the running game.
struct Choice : Service {
    static std::unique_ptr<Choice> MakeDefault() { return std::make_unique<Choice>(); }
    // Read once, when the service is made; being const, it does not follow a later SetOptOut.
    const bool isOptOut = PrivacySettings::IsOptOut();
};
}

// Only a stored 1 counts as opted out.
bool PrivacySettings::IsOptOut() { return Preferences::Get(kOptOut) == 1; }
void PrivacySettings::SetOptOut(bool isOptOut) { Preferences::Set(kOptOut, isOptOut); }

bool Privacy::IsOptOut() { return App::Current().service<Choice>().isOptOut; }
