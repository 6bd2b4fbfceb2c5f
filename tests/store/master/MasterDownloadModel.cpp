/*
 * Follows a downloadable file from its master row to the disk. The version last written is kept in
 * the preferences under the category's folder and the file name, and comparing it with the row's
 * version decides what is new. Writing a bundle stores both the file and its version, so the file
 * then leaves the list.
 */
#include "store/master/MasterDownloadModel.h"

#include "framework/AppDefine.h"
#include "store/PlayerPrefRepository.h"
#include "store/StoreTest.h"

struct MasterDownloadModelTest : StoreTest {
    static std::string Names(const std::vector<Row<MasterDownloadEntity>>& files)
    {
        std::string names;
        for (const auto& file : files) names += file->FileName() + " ";
        return names;
    }
};

TEST_F(MasterDownloadModelTest, WhatIsNewIsDownloaded)
{
    Have<MasterDownloadModel>(R"([
        {"id": 1, "category": 5, "fileName": "bgm_02", "version": 4},
        {"id": 2, "category": 5, "fileName": "bgm_01", "version": 1},
        {"id": 3, "category": 4, "fileName": "banner_gacha_0", "version": 1}])");
    const auto files = MasterDownloadModel::Get();
    // Version 3 is older than the row's 4, so bgm_02 is still new; the other two have no stored
    // version.
    PlayerPrefRepository::SetValue("audios_bgm_02", 3, "");
    EXPECT_EQ(Names(files->FindAllNewVersion()), "bgm_02 bgm_01 banner_gacha_0 ");
    EXPECT_EQ(Names(files->FindTutorialFiles()), "bgm_02 banner_gacha_0 ");
    EXPECT_EQ(Names(files->FindAllByCategory("audios")), "bgm_02 bgm_01 ");

    // This also stores version 4, without which the file would be fetched again.
    files->FindByFileName("bgm_02")->WriteAssetBundle("music");
    EXPECT_EQ(Names(files->FindAllNewVersion()), "bgm_01 banner_gacha_0 ");
    EXPECT_EQ(Files::ReadText(home + "/contents/audios/bgm_02"), "music");

    const std::string address = files->FindByFileName("bgm_01")->DownloadURL();
    const std::string file = AppDefine::DOWNLOAD_REQUEST() + "AssetBundles/audios/Android/bgm_01.bundle?";
    EXPECT_TRUE(address.starts_with(file)) << address;
    // What follows the question mark changes from call to call, so the test above compares the
    // address just up to there.
    EXPECT_NE(address, files->FindByFileName("bgm_01")->DownloadURL());

    // The version is saved.
    CacheManager::ClearAllCacheClass();
    PlayerPrefRepository::Get()->LoadSync();
    EXPECT_EQ(PlayerPrefRepository::GetInt("audios_bgm_02"), 4);
}

TEST_F(MasterDownloadModelTest, TheServerDoesNotChooseWhereWeWrite)
{
    Have<MasterDownloadModel>(R"([{"id": 1, "category": 5, "fileName": "../../settings", "version": 1}])");
    // A name that climbs out of the contents folder is refused with an exception.
    EXPECT_THROW(MasterDownloadModel::Get()->First()->WriteAssetBundle("x"), std::invalid_argument);
}
