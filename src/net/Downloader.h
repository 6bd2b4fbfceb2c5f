#pragma once

#include "engine/Stream.h"
#include "framework/Singleton.h"

// Fetches the bundles that this device lacks or has in an older version, one after the other.
class Downloader : public Singleton<Downloader> {
public:
    // `createView` shows the window when there is anything to fetch. When that fails, the player is told so and led to
    // the title, and whoever waits does not go on.
    Routine DownloadRoutine(std::function<void()> createView, bool isTutorial);

    static Stream<Unit> DownloadAsObservable() { return Instance()->_end; }  // ends with the download, however it went
    static const Property<float>& Progress() { return Instance()->_progress; }
    static const Property<int>& Count() { return Instance()->_count; }  // of bundles that are here
    static int TotalCount() { return Instance()->_totalCount; }

private:
    Subject<> _end;
    Property<float> _progress;
    Property<int> _count;
    int _totalCount = 0;
};
