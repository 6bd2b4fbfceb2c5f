/*
 * Hands out one shared, unchanging settings object and builds a new one only when the persistent
 * folder differs from the one used last.
 */
#include "framework/GameSettings.h"

#include <mutex>

#include "engine/Files.h"

std::shared_ptr<const Settings> GameSettings()
{
    static std::mutex mutex;
    static std::string folder;
    static std::shared_ptr<const Settings> settings;
    const std::lock_guard lock(mutex);
    if (!settings || folder != Files::PersistentDataPath()) {
        settings = std::make_shared<const Settings>(Files::PersistentDataPath());
        // Set after the settings are made, so if making them throws, the next call tries again.
        folder = Files::PersistentDataPath();
    }
    return settings;
}
