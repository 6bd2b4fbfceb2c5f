/*
 * Writes small bundles to disk and checks how they are read, kept and cleared. A bundle is a head
 * line followed by entries, each with a name, a tab, its size in bytes and then the content.
 * Opened bundles are shared, so the destructor clears them for the next test.
 */
#include "net/AssetBundleManager.h"

#include "engine/Files.h"
#include "support/PlayerTest.h"

struct AssetBundleManagerTest : PlayerTest {
    AssetBundleManagerTest() { Files::MakeFolder(Files::PersistentDataPath()); }
    ~AssetBundleManagerTest() override { AssetBundleManager::ClearAllAssetBundle(); }

    static std::shared_ptr<AssetBundle> Open(const std::string& name, const std::string& content)
    {
        Files::Write(Files::PersistentDataPath() + "/" + name, content);
        return AssetBundle::open(Files::PersistentDataPath() + "/" + name);
    }

    static constexpr const char* kHead = "slug-farm bundle 1 item_icon\n";
};

TEST_F(AssetBundleManagerTest, HandsOutWhatABundleHolds)
{
    const std::string drop = R"(<svg xmlns="http://www.w3.org/2000/svg" width="30" height="20"/>)";
    // The second entry's name points out of the folder. Opening the bundle must not create such a
    // file.
    const auto bundle = Open("item_icon", kHead + ("items/drop.svg\t" + std::to_string(drop.size()) + "\n") + drop +
                                              "../../../settings\t3\nbad\n\n\n");
    ASSERT_TRUE(bundle);
    EXPECT_EQ(bundle->LoadSprite("drop").Size(), Vector2(30, 20));
    EXPECT_FALSE(bundle->LoadSprite("pack"));
    EXPECT_FALSE(Files::Exists(Files::PersistentDataPath() + "/settings"));
}

TEST_F(AssetBundleManagerTest, ReadsEachBundleOnceUntilItIsCleared)
{
    // No proper head, a size of 900 with one byte left, and a size that is no number.
    for (const char* damaged : {"<Error>", "slug-farm bundle 1 x\na\t900\nb", "slug-farm bundle 1 x\na\tmany\nb"}) {
        ExpectError("a bundle is damaged");
        EXPECT_FALSE(Open("scene_garden_x", damaged));
        AssetBundleManager::ClearAllAssetBundle();
    }

    ExpectError("a bundle is damaged");
    EXPECT_FALSE(Open("scene_garden_x", ""));
    // The content is good now, but the failure is remembered until the bundles are cleared.
    EXPECT_FALSE(Open("scene_garden_x", kHead));
    AssetBundleManager::ClearAllAssetBundle();
    const auto garden = Open("scene_garden_x", kHead), kuji = Open("scene_kuji", kHead);
    // The garden bundle survives both calls, while the other is dropped and read anew.
    AssetBundleManager::ClearAssetBundleNotT_G("scene_garden_x");
    AssetBundleManager::ClearAssetBundleNotT_G("scene_kuji");
    EXPECT_EQ(Open("scene_garden_x", kHead), garden);
    EXPECT_NE(Open("scene_kuji", kHead), kuji);
}
