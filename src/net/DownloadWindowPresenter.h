#pragma once

#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// Shown during a download: slugs crawl by, the farmer gives advice, and a counter shows the progress.
class DownloadWindowPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;
    void OnFrame() override;
    void OnDestroy() override;

private:
    Routine GiveTips();

    FIELD(Handle<Object>, DownloadSlug, DownloadNamedol, DownloadJosyu, CharacterRoot);
    FIELD(Handle<Text>, ProgressText, DownloadCountText);

    std::vector<Handle<Object>> _characters;
};
