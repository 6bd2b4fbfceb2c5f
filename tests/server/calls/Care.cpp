/*
 * Sells a mother and checks that her unborn foal goes too, both in the reply and in a fresh read.
 */
#include "../Farm.h"

namespace server {
TEST_F(Farm, ASoldMotherTakesHerUnbornFoalAlong)
{
    const auto isFetus = [](RacerClass c) { return c == RacerClass::FETUS; };
    PlayTutorial();
    const int mother = SlugsOf(IsBroodmare).at(0);
    ASSERT_EQ(SlugsOf(isFetus).size(), 1u);

    const json::object reply = phone.Post("ur/s", {{"uril", json::array{mother}}, {"amt", 0}});

    EXPECT_EQ(reply.at("ur").as_array().size(), 2u);
    // Merging would keep the sold rows.
    phone.tables.clear();
    phone.Get("rd/u/a");
    EXPECT_TRUE(SlugsOf(isFetus).empty());
}
}
