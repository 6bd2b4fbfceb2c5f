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
    Watch(this, [] { return SecondsToFullActionPoints && SecondsToFullActionPoints() <= 1; })
        .Where([](bool isDue) { return isDue; })
        .Subscribe(this, CancelAll);
}

void AppManager::OnFocus(bool hasFocus)
{
    if (hasFocus) CancelAll();
}
