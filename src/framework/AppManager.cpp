/*
 * Drops the phone's notifications at the start, when focus returns and when a watched countdown is
 * nearly over.
 */
#include "framework/AppManager.h"

#include "engine/Stream.h"
#include "framework/DrevaltLocalNotification.h"

namespace {
const ComponentType<AppManager> kType;

void CancelAll() { DrevaltLocalNotification::Instance()->CancelAllNotifications(); }
}

void AppManager::OnStart()
{
    CancelAll();
    // Calling an empty std::function would throw, so one not yet set counts as 0 seconds, which
    // also passes the test below.
    Watch(this, [] { return SecondsToFullActionPoints ? SecondsToFullActionPoints() : 0; })
        .Where([](int seconds) { return seconds <= 1; })
        .Subscribe(this, CancelAll);
}

void AppManager::OnFocus(bool hasFocus)
{
    if (hasFocus) CancelAll();
}
