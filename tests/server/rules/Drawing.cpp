#include "rules/Drawing.h"

#include <gtest/gtest.h>

#include "FarmFile.h"

// The game leaves the bonus out when it asks whether there is room: who was told yes gets his sires.
TEST(Drawing, TheLastDrawMayGoBeyondTheMostSires)
{
    FarmFile farm(40);
    const Lottery& lottery = farm.world.lotteries.front();
    for (int i = 0; i < 100; ++i) farm.player.racers.Add({.racerClass = RacerClass::SALE_SIRE});
    EXPECT_NO_THROW(Drawing::Draw(farm.player, farm.world, lottery, 1));
    EXPECT_THROW(Drawing::Draw(farm.player, farm.world, lottery, 1), Refusal);
}
