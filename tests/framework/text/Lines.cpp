/*
 * Checks that every line gets drawn and receives its arguments.
 */
#include "framework/text/Lines.h"

#include <set>

#include "support/AppTest.h"

struct LinesTest : AppTest {};

TEST_F(LinesTest, EachIsDrawnSomeDayAndFilledIn)
{
    const Lines lines{"先頭は{0}", "{1}がつづく", "さあ"};
    std::set<std::string> said;
    // With 100 draws from three lines, missing one is practically impossible.
    for (int i = 0; i < 100; ++i) said.insert(lines.Draw("なめ", 7));
    EXPECT_EQ(said, (std::set<std::string>{"先頭はなめ", "7がつづく", "さあ"}));
}
