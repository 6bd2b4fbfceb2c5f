/*
 * Checks which picture a gacha group shows when its own is not on the device. The fixture replaces
 * the opening of asset bundles, the test registers downloads and writes files for all but one, and
 * the group rows then pick a picture by what is there.
 */
#include "data/GachaGroupModel.h"

#include "store/StoreTest.h"
#include "store/master/MasterDownloadModel.h"

namespace {
struct GachaGroupModelTest : StoreTest {
    GachaGroupModelTest()
    {
        // The bundle is made from the path alone, so the contents written in the test do not
        // matter.
        AssetBundle::open = [](const std::string& path) { return std::make_shared<OnePicture>(path); };
    }
    // The opener is static and would otherwise stay in place for later tests.
    ~GachaGroupModelTest() override { AssetBundle::open = nullptr; }

    struct OnePicture : AssetBundle {
        explicit OnePicture(const std::string& path) : name(path.substr(path.rfind('/') + 1)) {}
        // A bundle answers to its own name only, so opening the right bundle but asking for
        // another picture gives an empty sprite.
        Sprite LoadSprite(const std::string& wanted) const override { return wanted == name ? Sprite(name) : Sprite(); }
        std::string name;
    };
};
}

TEST_F(GachaGroupModelTest, AGroupWithoutAPictureShowsTheOneForAll)
{
    int id = 0;
    for (const char* name : {"banner_gacha_0", "banner_gacha_2", "banner_gacha_3", "banner_gacha_4",
                             "banner_gacha_box_2", "banner_gacha_box_4", "banner_gacha_ticket_4"}) {
        MasterDownloadModel::Get()->UpdateAndAdd(ValueMap{{"id", ++id}, {"category", 1}, {"fileName", name}});
        // banner_gacha_3 has a row but no file. Group 3 therefore falls back to banner_gacha_4, as
        // does group 9, which has no row either.
        if (std::string(name) != "banner_gacha_3") MasterDownloadModel::Get()->FindById(id)->WriteAssetBundle("");
    }
    Have<GachaGroupModel>(R"([{"id": 2}, {"id": 3}, {"id": 9}])");
    const struct { int group; std::string banner, daily, box, ticket; } cases[] = {
        {2, "banner_gacha_2", "banner_gacha_0", "banner_gacha_box_2", "banner_gacha_ticket_4"},
        {3, "banner_gacha_4", "banner_gacha_0", "banner_gacha_box_4", "banner_gacha_ticket_4"},  // never downloaded
        {9, "banner_gacha_4", "banner_gacha_4", "banner_gacha_box_4", "banner_gacha_ticket_4"},
    };
    for (const auto& [group, banner, daily, box, ticket] : cases) {
        const auto row = GachaGroupModel::Get()->FindById(group);
        EXPECT_EQ(row->BannerSpriteFromAssetBundle(false).Name(), banner);
        EXPECT_EQ(row->BannerSpriteFromAssetBundle(true).Name(), daily);
        EXPECT_EQ(row->GachaBoxTextureFromAssetBundle().Name(), box);
        EXPECT_EQ(row->GachaTicketTextureFromAssetBundle().Name(), ticket);
    }
}
