/*
 * Fills a scroll view with a line for each item and checks the lines, their grounds and how much
 * of them is painted. The fixture writes a template for the line and opens a canvas whose scroll
 * view takes it as its row. FillList then makes one child for each item, named by its id, and
 * Line::Show writes the amount into it.
 */
#include "ui/FillList.h"

#include "data/UserItemModel.h"
#include "engine/draw/FramePainter.h"
#include "engine/ui/Image.h"
#include "engine/ui/Screen.h"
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
    // The items lie in a shared model and would otherwise turn up in the next test.
    ~FillListTest() override { CacheManager::ClearAllCacheClass(); }

    void Have(int id, int amount) { UserItemModel::Get()->UpdateAndAdd(ValueMap{{"id", id}, {"qty", amount}}); }
    std::size_t CountStamps() const
    {
        Drawings drawings;
        FramePainter painter(drawings, {0, 0, 640, 1136}, 1);
        Screen::Paint(*list->Host(), painter);
        return painter.TakeStamps().size();
    }

    // OpenList runs before this member has its value, so it may use the base class but not the
    // list.
    const Handle<ScrollView> list = OpenList();

private:
    Handle<ScrollView> OpenList()
    {
        Write("Prefabs/Line", R"(<panel component="Line" width="600" height="40" active="no"><text name="AmountText"/></panel>)");
        const auto screen = Open(R"(<canvas>
            <scroll width="600" height="400" row="Prefabs/Line" everySecond="styles/row-2"/>
          </canvas>)");
        return screen->GetFirstBelow<ScrollView>();
    }
};

TEST_F(FillListTest, EachRowHasItsLine)
{
    Have(7, 30);
    Have(4, 2);
    Have(9, 5);
    // The second round fills a list that is full already: there must still be three lines, not
    // six.
    for (int i = 0; i < 2; ++i) {
        const auto lines = FillList<Line>(list, UserItemModel::Get()->FindAll());
        Play(0.1);
        ASSERT_EQ(list->Content->ChildCount(), 3u);
        EXPECT_EQ(list->Content->Find("7/AmountText")->Get<Text>()->text, "30");
        EXPECT_EQ(lines[1]->Host(), list->Content->Find("4"));
    }
    // Every second line gets an Image from the everySecond style, the others have none.
    std::string grounds;
    for (const auto& line : list->Content->Children()) grounds += line->Get<Image>() ? "tile " : "- ";
    EXPECT_EQ(grounds, "- tile - ");
}

TEST_F(FillListTest, RowsOutOfSightAreNotDrawn)
{
    std::size_t stamps[2] = {};
    for (const int i : {0, 1}) {
        // 30 lines of height 40 are already three times as high as the view, so 270 more must not
        // add a stamp.
        for (int id = 1; id <= (i == 0 ? 30 : 300); ++id) Have(id, 5);
        FillList<Line>(list, UserItemModel::Get()->FindAll());
        Play(0.1);
        stamps[i] = CountStamps();
    }
    EXPECT_GE(stamps[0], 10u);
    EXPECT_EQ(stamps[0], stamps[1]);
}
