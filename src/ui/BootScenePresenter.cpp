/*
 * Loads the preferences, fills in missing options and then, a frame after the start, resets the
 * global state and loads the title. Loading has to come first: otherwise saved options would look
 * unset and be overwritten with true.
 */
#include "ui/BootScenePresenter.h"

#include "engine/Log.h"
#include "framework/DrevaltLocalNotification.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "store/PlayerPrefRepository.h"
#include "ui/WorldLoader.h"

namespace {
const ComponentType<BootScenePresenter> kType;

constexpr const char* kOptions[] = {GameConstants::OPTION_NOTIFICATION, GameConstants::OPTION_APMAX,
                                    GameConstants::OPTION_BGM, GameConstants::OPTION_SE};

void LoadPreferences()
{
    try {
        PlayerPrefRepository::Get()->LoadSync();
    } catch (...) {
        Log::Exception(std::current_exception());  // a damaged file must not keep anybody from playing
    }
}
}

void BootScenePresenter::OnCreate()
{
    LoadPreferences();
    CompleteOptions();
    // CompleteOptions has given this option a value if it had none, so value() finds one.
    if (PlayerPrefRepository::GetBool(GameConstants::OPTION_APMAX).value())
        DrevaltLocalNotification::Instance()->SetNotificationsEnabled(true);
}

void BootScenePresenter::CompleteOptions()
{
    bool isComplete = true;
    for (const char* const option : kOptions) {
        // Tests whether a value exists, not what it is: an option the player turned off stays off.
        if (PlayerPrefRepository::GetBool(option)) continue;
        PlayerPrefRepository::SetValue(option, true, "");
        isComplete = false;
    }
    // Writes the file just when an option was added.
    if (!isComplete) PlayerPrefRepository::Get()->SaveSync();
}

void BootScenePresenter::OnStart()
{
    Start([]() -> Routine {
        co_await NextFrame();
        GlobalValue::Reset();
        WorldLoader::Get().ExecuteLoadTitle();
    });
}
