/*
 * Tests the download of bundles: which files are fetched, what progress is shown and what happens
 * to damaged or missing ones. The fixture lists three files and answers with a tiny bundle, or
 * with 404 if the address contains `missing`. `isComplete` turns true only when the routine has
 * run to its end, and FindAllNewVersion tells how many files are still to be fetched.
 */
#include "net/Downloader.h"

#include "engine/device/Device.h"
#include "net/FakeWorlds.h"
#include "net/HttpClient.h"
#include "net/LocalServerTest.h"
#include "store/master/MasterDownloadModel.h"
#include "ui/CommonView.h"

struct DownloaderTest : GameTest {
    DownloaderTest()
    {
        FakeWorlds::Instance().way.clear();
        Have<MasterDownloadModel>(R"([{"id": 1, "category": 5, "fileName": "bgm_02", "version": 1},
            {"id": 2, "category": 4, "fileName": "banner_gacha_9", "version": 1},
            {"id": 3, "category": 4, "fileName": "banner_gacha_0", "version": 1}])");
        server.instead = [this](const HttpRequest& request) -> std::optional<HttpReply> {
            if (request.address.find(missing) != std::string::npos) return HttpReply{.status = 404, .body = notFound};
            return HttpReply{.status = 200, .body = "slug-farm bundle 1 x\n" + std::string(40, '\n')};
        };
    }

    void Download(bool isTutorial)
    {
        StartRoutine(&*player, [=, this]() -> Routine {
            co_await Downloader::Instance()->DownloadRoutine([] { CommonView::CreateDownloadWindow(); }, isTutorial);
            isComplete = true;
        });
    }

    Handle<Object> player = Object::Make("player");
    std::string missing = "nothing", notFound = std::string(500, 'x');
    bool isComplete = false;
};

TEST_F(DownloaderTest, FetchesWhatIsNewAndShowsHowFarItIs)
{
    Download(true);
    Play(0.01);
    // The tutorial needs two of the three files, and one of them is here: 1 / 2 = 50.00%.
    EXPECT_TRUE(Sees("(1/2)"));
    EXPECT_TRUE(Sees("50.00%"));
    Play(1);
    EXPECT_TRUE(isComplete);
    EXPECT_FALSE(Sees("ProgressText"));
    EXPECT_EQ(MasterDownloadModel::Get()->FindAllNewVersion().size(), 1u);

    isComplete = false;
    Download(true);
    EXPECT_TRUE(isComplete);  // nothing left to download
    EXPECT_EQ(server.asked.size(), 2u);
}

TEST_F(DownloaderTest, ADamagedBundleIsNotTaken)
{
    // The fake bundle does not have this hash. One of the three files is taken, so two remain.
    Have<MasterDownloadModel>(R"([{"id": 2, "hash": "da39a3ee5e6b4b0d3255bfef95601890afd80709"}])");
    Download(false);
    Play(1);
    EXPECT_FALSE(isComplete);
    EXPECT_EQ(MasterDownloadModel::Get()->FindAllNewVersion().size(), 2u);
}

TEST_F(DownloaderTest, HalfABundleCounts)
{
    server.instead = [](const HttpRequest& request) {
        request.onProgress(0.5f);
        return std::nullopt;
    };
    Download(true);
    Play(0.01);
    // Half of the first of two files: 0.5 / 2 = 25.00%.
    EXPECT_TRUE(Sees("25.00%"));
}

TEST_F(DownloaderTest, AFailedDownloadIsNeverDone)
{
    missing = "gacha_9";
    Download(false);
    Play(6);
    EXPECT_TRUE(Sees("(1/3)"));
    Tap("OK");
    Play(1);
    EXPECT_FALSE(isComplete);
    EXPECT_FALSE(Sees("ProgressText"));
    EXPECT_EQ(FakeWorlds::Instance().way, "title");
    // One file came and one failed. The third is not asked for after that.
    EXPECT_EQ(server.asked.size(), 2u);
    EXPECT_EQ(MasterDownloadModel::Get()->FindAllNewVersion().size(), 2u);
}
