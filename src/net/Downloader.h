#pragma once

#include "engine/Stream.h"
#include "framework/Singleton.h"

// Fetches the bundles that this device lacks or has in an older version, one after the other.
class Downloader : public Singleton<Downloader> {
public:
    // Calls `createView` if there is anything to download. If a download fails, tells the player, returns to the title
    // and throws Refusal.
    Routine DownloadRoutine(std::function<void()> createView, bool isTutorial);

    static Stream<Unit> DownloadAsObservable() { return Instance()->_end; }  // ends when a download ends or fails
    static const Property<float>& Progress() { return Instance()->_progress; }
    static const Property<int>& Count() { return Instance()->_count; }  // bundles downloaded so far
    static int TotalCount() { return Instance()->_totalCount; }

private:
    Subject<> _end;
    Property<float> _progress;
    Property<int> _count;
    int _totalCount = 0;
};
