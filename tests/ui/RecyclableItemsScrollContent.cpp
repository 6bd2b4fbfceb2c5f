/*
 * Scrolls a list that uses its rows again and checks which ones are active and where they stand.
 * The fixture is the data provider: the list asks it for the count, a row to measure and, through
 * GetItem, a row for an index. ScrollTo moves the content, Play gives the list frames to follow,
 * and Rows reads the result.
 */
#include "ui/RecyclableItemsScrollContent.h"

#include "engine/ui/ScrollView.h"
#include "support/TemplateTest.h"

struct RecyclableItemsScrollContentTest : TemplateTest, IRecyclableItemsScrollContentDataProvider {
    int ScrollItemsCount() const override { return count; }
    Handle<Object> ScrollItemRectTransform(int) const override { return row; }
    Handle<Object> GetItem(int index, Handle<Object> recyclableItem) override
    {
        // Without a row to use again, the template is cloned beside itself; the list then takes
        // the clone in as its child.
        const auto item = recyclableItem ? recyclableItem : row->Clone(row->Parent());
        item->SetName(std::to_string(index));
        return item;
    }

    // The active rows from the top, such as "0 1 2 ". Also checks their places.
    std::string Rows() const
    {
        // Keyed by the top edge, so the map sorts the rows from the top down. Positions are those
        // of the centre and fall below zero, hence the sign and the half height of 50: row 2 at
        // -280 has its top at 230, which is 10 + 110 * 2.
        std::map<float, std::string> rows;
        for (const auto& item : list->Host()->Children())
            if (item->IsActive()) rows[-item->AnchoredPosition().y - 50] = item->Name();
        std::string text;
        for (const auto& [top, name] : rows) {
            EXPECT_EQ(top, 10 + 110 * std::stoi(name));
            text += name + " ";
        }
        return text;
    }
    void ScrollTo(float y) { screen->FindDescendant("Content")->SetAnchoredPosition({0, y}); }

    const Handle<Object> screen = Open(R"(<canvas>
        <scroll width="600" height="500">
          <panel component="RecyclableItemsScrollContent" marginTop="10" marginBottom="20" spacing="10" height="500"/>
        </scroll>
        <panel name="Row" x="0" y="0" width="600" height="100" active="no"/>
      </canvas>)");
    const Handle<RecyclableItemsScrollContent> list = screen->GetFirstBelow<RecyclableItemsScrollContent>();
    const Handle<Object> row = screen->Find("Row");
    int count = 20;
};

TEST_F(RecyclableItemsScrollContentTest, SevenRowsAreEnoughForAll)
{
    list->Initialize(this);
    // The last row brings its spacing along too, which makes 2230.
    EXPECT_EQ(list->Host()->Size().y, 10 + 20 * 110 + 20);
    // At 1000 the view ends at 1500 and holds rows 9 to 13; 8 and 14 are kept ready on either
    // side. The long jumps get more frames to catch up.
    const struct { float y; int frames; const char* rows; } cases[] = {
        {0, 1, "0 1 2 3 4 5 "},
        {111, 1, "0 1 2 3 4 5 6 "},
        {1000, 8, "8 9 10 11 12 13 14 "},
        {1000, 5, "8 9 10 11 12 13 14 "},
        {0, 9, "0 1 2 3 4 5 "},
    };
    for (const auto& [y, frames, rows] : cases) {
        ScrollTo(y);
        Play(frames / 60.0);
        EXPECT_EQ(Rows(), rows) << y;
    }
    EXPECT_EQ(list->Host()->ChildCount(), 7u);
}

TEST_F(RecyclableItemsScrollContentTest, AShortListGrowsAndShrinks)
{
    count = 0;
    list->Initialize(this);
    const struct { int count; const char* rows; } cases[] = {{2, "0 1 "}, {20, "0 1 2 3 4 5 "}, {1, "0 "}, {0, ""}};
    for (const auto& step : cases) {
        count = step.count;
        // The list learns of a new count through this call.
        list->Reflesh();
        Play(0.1);
        EXPECT_EQ(Rows(), step.rows) << count;
    }
}
