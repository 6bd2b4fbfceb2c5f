#include "calls/Calls.h"

#include <gtest/gtest.h>

#include "../rules/FarmFile.h"

// The game counts them in the same way before it asks.
TEST(Inbox, ChampionsOfOnesOwnTakeNoPlaceFromOtherSires)
{
    constexpr int kSire = 101;
    const struct { RacerClass others; std::size_t waiting; } cases[] = {{RacerClass::SIRE, 0}, {RacerClass::RENTAL_SIRE, 1}};
    for (const auto& [others, waiting] : cases) {
        FarmFile farm(40);
        for (int i = 0; i < 100; ++i) farm.player.racers.Add({.racerClass = others});
        farm.player.SendRacer(farm.world.master.racers.Get(kSire), "");
        farm.player.Save();

        const HttpRequest request;
        Call call(farm.world, farm.file, request, {}, false);
        call.Enter(farm.player.id);
        std::ranges::find(Calls::Inbox, "u/ib/a", &Endpoint::path)->answer(call);
        EXPECT_EQ(std::ranges::count(call.player().inbox.All(), InboxStatus::NotReceived, &InboxEntry::status), waiting);
    }
}
