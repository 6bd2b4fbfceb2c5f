#include "ui/FillList.h"

#include "data/UserItemModel.h"
#include "engine/Json.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/CacheManager.h"
#include "support/TemplateTest.h"

namespace {
class Line : public Component {
public:
    void Show(const Row<UserItemEntity>& item) { AmountText->text = std::to_string(item->amount()); }
    FIELD(Handle<Text>, AmountText);
};
const ComponentType<Line> kLine;
}

struct FillListTest : TemplateTest {
    ~FillListTest() override { CacheManager::ClearAllCacheClass(); }
};

TEST_F(FillListTest, EachRowHasItsLine)
{
    Write("Prefabs/Line", R"(<panel component="Line" width="600" height="40" active="no"><text name="AmountText"/></panel>)");
    const auto screen = Open(R"(<canvas>
        <scroll width="600" height="400" row="Prefabs/Line" everySecond="styles/row-2"/>
      </canvas>)");
    const auto list = screen->GetBelow<ScrollView>().front();
    UserItemModel::Get()->UpdateAndAdd(*Json::Read(R"([{"id": 7, "qty": 30}, {"id": 4, "qty": 2}, {"id": 9, "qty": 5}])"));
    for (int i = 0; i < 2; ++i) {
        const auto lines = FillList<Line>(list, UserItemModel::Get()->FindAll());
        Play(0.1);
        ASSERT_EQ(list->Content->ChildCount(), 3u);
        EXPECT_EQ(list->Content->Find("7/AmountText")->Get<Text>()->text, "30");
        EXPECT_EQ(lines[1]->Host(), list->Content->Find("4"));
    }
    std::string grounds;
    for (const auto& line : list->Content->Children()) grounds += line->Get<Image>() ? "tile " : "- ";
    EXPECT_EQ(grounds, "- tile - ");
}
