/*
 * Runs the endpoint `u/ib/a` in this process, without a server, and counts the gifts still waiting
 * afterwards.
 */
#include "calls/Calls.h"

#include <gtest/gtest.h>

#include "../rules/FarmFile.h"

namespace server {
namespace {
std::size_t WaitingAfterAllAreTaken(FarmFile& farm)
{
    // Saved first, because the call enters the player by id.
    farm.player.Save();
    const HttpRequest request;
    Call call(farm.world, farm.file, request, {}, false);
    call.Enter(farm.player.id);
    std::ranges::find(Calls::Inbox, "u/ib/a", &Endpoint::path)->answer(call);
    return std::ranges::count(call.player().inbox.All(), InboxStatus::NotReceived, &InboxEntry::status);
}
}

// The game applies the same rule before it sends the request.
TEST(Inbox, SiresRaisedOnTheFarmDoNotCountTowardsTheLimit)
{
    constexpr int kSire = 101;
    // With 100 others of class SIRE the sent one is still taken, so 0 wait. With 100 RENTAL_SIRE
    // it stays, so 1 waits.
    const struct { RacerClass others; std::size_t waiting; } cases[] = {{RacerClass::SIRE, 0}, {RacerClass::RENTAL_SIRE, 1}};
    for (const auto& [others, waiting] : cases) {
        FarmFile farm(40);
        for (int i = 0; i < 100; ++i) farm.player.racers.Add({.racerClass = others});
        farm.player.SendRacer(farm.world.master.racers.Get(kSire), "");
        EXPECT_EQ(WaitingAfterAllAreTaken(farm), waiting);
    }
}

TEST(Inbox, AGiftThatIsNoLongerInTheGameHoldsUpNoOther)
{
    FarmFile farm(40);
    farm.player.inbox.Add({.relationId = 987654});
    farm.player.Send(ItemId::Gold, 5, "");
    // The unknown gift comes first and stays, but the gold behind it is taken.
    EXPECT_EQ(WaitingAfterAllAreTaken(farm), 1u);
}
}
