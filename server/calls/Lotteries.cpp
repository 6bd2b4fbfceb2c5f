/*
 * Answers the two lottery calls: one lists the lotteries, the other charges the player, draws, and
 * replies with the result beside the player's items and gems.
 */
#include "../rules/Lotteries.h"

#include "Calls.h"

namespace server {
namespace {
void ShowAll(Call& call)
{
    call.PutText("gbp", "[]");
    call.PutText("gc", Lotteries::Catalogue(call.world));
}

void Draw(Call& call)
{
    Player& player = call.player();
    const Lottery& lottery = Lotteries::Find(call.world, call.Number(0));
    // DrawFirstSire in the tutorial draws this one.
    if (lottery.id == Lotteries::kTutorial) throw Refusal(Why::NoLottery);
    if (lottery.id == Lotteries::kDaily) {
        const int today = Clock::LocalDay(Clock::Now());
        if (player.TheDiary().freeDrawDay == today) throw Refusal(Why::DrawnToday);
        player.TheDiary().freeDrawDay = today;
    }
    // The currency number has two meanings. Up to FriendPoint it is a Currency, paid with cost;
    // above that it is an item id, and cost is not used.
    if (lottery.currency <= static_cast<int>(Currency::FriendPoint))
        player.Pay(static_cast<Currency>(lottery.currency), lottery.cost);
    else player.TakeItem(lottery.currency);

    call.PutText("url", Lotteries::Draw(player, lottery));
    Calls::PutItems(call);
    Calls::PutGems(call);
}
}

const Endpoints Calls::Lotteries{
    {"GET", "g/g", ShowAll, For::Beginners},
    {"GET", "g/r/#", Draw},
};
}
