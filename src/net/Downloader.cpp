/*
 * Downloads the bundles one by one and publishes the progress through properties and an ending
 * stream that the download window watches. DownloadRoutine fills in the totals, has the window
 * created, then fetches and writes until the first failure. Success and failure both end the
 * stream; a failure also returns to the title and throws.
 */
#include "net/Downloader.h"

#include "engine/Log.h"
#include "engine/device/Device.h"
#include "net/NetworkManager.h"
#include "store/master/MasterDownloadModel.h"
#include "ui/CommonView.h"
#include "ui/WorldLoader.h"

namespace {
const ComponentType<Downloader> kType;

constexpr double kPatience = 300;  // in seconds, for one bundle

// Returns false if the reply is not a complete bundle, or cannot be written.
bool Write(const MasterDownloadEntity& file, const HttpReply& reply)
{
    constexpr int kFound = 200;
    constexpr std::size_t kShortest = 50;
    // The cheap tests come first; IsWhole looks at the body only if status and length are
    // plausible.
    if (reply.status != kFound || reply.body.size() < kShortest || !file.IsWhole(reply.body)) return false;
    try {
        file.WriteAssetBundle(reply.body);
        return true;
    } catch (...) {
        // A failed write counts like a bad reply, so the routine has just one kind of failure to
        // handle.
        Log::Exception(std::current_exception());
        return false;
    }
}
}

Routine Downloader::DownloadRoutine(std::function<void()> createView, bool isTutorial)
{
    const auto table = MasterDownloadModel::Get();
    const auto files = isTutorial ? table->FindTutorialFiles() : table->FindAllNewVersion();
    // Renewed before `createView`, so that the window subscribes to the end of this download and
    // not to one that is already over.
    _end = {};
    if (files.empty()) co_return _end.End();

    // These values must be set before the window is created, because it shows them as soon as it
    // starts.
    _progress.Set(0);
    _count.Set(0);
    _totalCount = static_cast<int>(files.size());
    Device::Get().KeepAwake(true);
    createView();

    const auto tellProgress = [this](float ofThisOne) {
        // With 4 files, 1 done and the next half loaded, this gives (1 + 0.5) / 4 = 0.375. The
        // early return above keeps the total from being 0.
        _progress.Set((static_cast<float>(_count.Value()) + ofThisOne) / static_cast<float>(_totalCount));
    };
    bool isComplete = true;
    // Stops at the first failure. Bundles written before it are kept.
    for (std::size_t i = 0; i < files.size() && isComplete; ++i) {
        const HttpRequest request{.address = files[i]->DownloadURL(), .onProgress = tellProgress};
        const auto reply = co_await NetworkManager::Send(request).Timeout(kPatience);
        isComplete = reply && Write(*files[i], *reply);
        if (isComplete) _count.Set(static_cast<int>(i) + 1);
        // After a success the count has already risen, so this gives 2 / 4. After a failure it
        // drops the part of the broken file and falls back to 1 / 4.
        tellProgress(0);
    }
    if (!isComplete) {
        const auto dialog =
            CommonView::CreateSystemWindow("ネットワークへの接続を\n確認できませんでした。\n\nタイトルに戻ります。", true);
        dialog->CloseWindowByOk();
        // Waits for the player, so that the download window stays until the message is confirmed.
        co_await dialog->OnClickOkEvent.First();
    }
    Device::Get().KeepAwake(false);
    _end.End();
    if (isComplete) co_return;
    WorldLoader::Get().ExecuteReLoadTitle();
    // Keeps the awaiting caller from going on as if the bundles were there.
    throw Refusal();
}
