/*
 * Checks that random lines get their placeholders filled and that no text comes twice in a row.
 */
#include "framework/Lines.h"

#include <set>

#include "support/AppTest.h"

struct LinesTest : AppTest {};

TEST_F(LinesTest, EachIsDrawnSomeDayAndFilledIn)
{
    const Lines lines{"先頭は{0}", "{1}がつづく", "さあ"};
    std::set<std::string> said;
    for (int i = 0; i < 100; ++i) said.insert(lines.Draw("なめ", 7));
    EXPECT_EQ(said, (std::set<std::string>{"先頭はなめ", "7がつづく", "さあ"}));
}

TEST_F(LinesTest, NobodyRepeatsHimselfWhileThereIsSomethingElseToSay)
{
    const Lines lines{"いち", "に", "さん"};
    Lines more{"よん"};
    // Both lists now share three texts.
    more += lines;
    std::string before;
    for (int i = 0; i < 100; ++i) {
        // Alternating the lists shows that the last text is remembered across them, not separately
        // in each.
        const std::string said = (i % 2 == 0 ? lines : more).Draw();
        EXPECT_NE(said, before);
        before = said;
    }
}
