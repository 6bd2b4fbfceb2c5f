/*
 * Links items to jockeys and takes icons out of a downloaded bundle. Icons need a download row, a
 * written bundle file and a function in AssetBundle::open, so the second test asks once before and
 * again after these are in place.
 */
#include "store/master/MasterItemModel.h"

#include "store/StoreTest.h"
#include "store/master/MasterDownloadModel.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterShopItemModel.h"

namespace {
struct Icons : AssetBundle {
    Sprite LoadSprite(const std::string& name) const override
    {
        return name == "item_new" || name == "item_default" ? Sprite(name) : Sprite();
    }
};

struct MasterItemModelTest : StoreTest {
    // The opener is static and captures a local of the test by reference, so it must not outlive
    // that test.
    ~MasterItemModelTest() override { AssetBundle::open = nullptr; }
};
}

TEST_F(MasterItemModelTest, AJockeysContractIsNoOtherItemOfThatNumber)
{
    // Both items carry relationId 5; relation 2 is what marks the jockey's contract.
    Have<MasterItemModel>(R"([{"id": 1, "relation": 1, "relationId": 5}, {"id": 2, "relation": 2, "relationId": 5}])");
    Have<MasterJockeyModel>(R"([{"id": 5}, {"id": 3}, {"id": 9}])");
    EXPECT_EQ(MasterJockeyModel::Get()->First()->GetMasterItemEntity()->Id(), 2);
    EXPECT_EQ(MasterJockeyModel::Get()->FindMinaraiJockeyID(), 3);
}

TEST_F(MasterItemModelTest, IconsComeWithADownload)
{
    Have<MasterDownloadModel>(R"([{"id": 1, "category": 6, "fileName": "item_icon", "version": 2}])");
    Have<MasterItemModel>(R"([{"id": 1, "iconFile": "item_new"}, {"id": 2, "iconFile": ""}, {"id": 3, "iconFile": "x"}])");
    Have<MasterShopItemModel>(R"([{"id": 1, "iconFile": "item_new"}, {"id": 2, "iconFile": ""}])");
    const auto item = [](int id) { return MasterItemModel::Get()->FindById(id)->IconSpriteFromAssetBundle().Name(); };
    const auto offer = [](int id) { return MasterShopItemModel::Get()->FindById(id)->IconSpriteFromAssetBundle().Name(); };
    // Nothing has been written yet, so the sprite is empty instead of an error.
    EXPECT_EQ(item(1), "");

    std::string opened;
    // The opener notes the path and hands back the fake bundle, whatever the file holds.
    AssetBundle::open = [&](const std::string& path) { return opened = path, std::make_shared<Icons>(); };
    MasterDownloadModel::Get()->First()->WriteAssetBundle("icons");
    EXPECT_EQ(item(1), "item_new");
    // An item without an icon file falls back to item_default, but an unknown name stays empty. A
    // shop offer has no such fallback.
    EXPECT_EQ(item(2), "item_default");
    EXPECT_EQ(item(3), "");
    EXPECT_EQ(offer(1), "item_new");
    EXPECT_EQ(offer(2), "");
    EXPECT_EQ(opened, home + "/contents/itemTextures/item_icon");
}
