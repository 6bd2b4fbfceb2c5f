/*
 * Runs the window that covers a download. OnStart sets up a row of crawling characters and binds
 * the texts to the Downloader's progress and count, OnFrame moves the row, and GiveTips changes
 * the advice. The window closes itself when the Downloader's stream ends, so it must be created
 * while a download is under way.
 */
#include "net/DownloadWindowPresenter.h"

#include <cstdio>

#include "engine/Time.h"
#include "framework/ExCollection.h"
#include "framework/text/Format.h"
#include "net/Downloader.h"
#include "ui/CommentaryManager.h"
#include "ui/LoadingManager.h"

namespace {
const ComponentType<DownloadWindowPresenter> kType;

constexpr float kWay = 1000, kSpeed = 50;  // units, and units per second; kWay is wider than the screen
constexpr double kTipSeconds = 5;

std::string Percent(float progress)
{
    // The longest regular text, "100.00%", needs 8 characters with its final zero. A progress of
    // 0.375 gives "37.50%".
    char text[16];
    std::snprintf(text, sizeof text, "%.2f%%", 100.0 * progress);
    return text;
}
}

void DownloadWindowPresenter::OnStart()
{
    LoadingManager::Instance()->Hide(LoadingManager::HideType::Force);
    for (const auto& kind : {DownloadSlug, DownloadSlug, DownloadNamedol, DownloadSlug, DownloadSlug, DownloadJosyu})
        _characters.push_back(kind->Clone(CharacterRoot));
    for (std::size_t i = 0; i < _characters.size(); ++i) {
        // Spreads the six evenly over the way: 0, 166.7, 333.3 and so on, shifted by half the way
        // to run from -500 to 333.3. The gap behind the last equals the others, so the row stays
        // even as it wraps.
        const float place = kWay * static_cast<float>(i) / static_cast<float>(_characters.size());
        _characters[i]->SetAnchoredPosition({place - kWay / 2, 0});
        _characters[i]->SetActive(true);
    }

    Downloader::Progress().Subscribe(this, [this](float progress) { ProgressText->text = Percent(progress); });
    Downloader::Count().Subscribe(this, [this](int count) {
        DownloadCountText->text = Format("({0}/{1})", {count, Downloader::TotalCount()});
    });
    // Reacts only to the end of the stream, which also comes after a failed download.
    Downloader::DownloadAsObservable().Subscribe(this, [] {}, nullptr, [this] { Host()->Destroy(); });
    Start(GiveTips());
}

void DownloadWindowPresenter::OnFrame()
{
    for (const auto& character : _characters) {
        Vector2 place = character->AnchoredPosition();
        place.x += kSpeed * Time::Delta();
        // At 50 units per second a character needs 20 seconds from -500 to 500, where it starts
        // again on the left. The jump happens off the screen.
        if (place.x >= kWay / 2) place.x = -kWay / 2;
        character->SetAnchoredPosition(place);
    }
}

// GiveTips has no end of its own and leaves its last tip open, so the tip window is hidden here.
void DownloadWindowPresenter::OnDestroy() { CommentaryManager::Instance()->ShowWindow(false); }

Routine DownloadWindowPresenter::GiveTips()
{
    using enum CommentaryWindowTypeEnum;
    constexpr int kGroups = 8, kTipsOfGroup = 10;
    std::vector<std::string> tips;
    // Makes 80 message ids with two digits each for group and tip: group 3, tip 7 gives
    // "10900307".
    for (int group = 1; group <= kGroups; ++group)
        for (int tip = 1; tip <= kTipsOfGroup; ++tip) tips.push_back(Format("1090{0:00}{1:00}", {group, tip}));
    ExCollection::Shuffle(tips);
    // Shuffled only once, so the same order returns after 80 tips, or 400 seconds.
    for (std::size_t i = 0;; i = (i + 1) % tips.size()) {
        CommentaryManager::Instance()->ShowWindow(WindowOnlyWithTransPanelWithoutArrow, tips[i]);
        co_await Seconds(kTipSeconds);
    }
}
