/*
 * Looks after the player's slugs: it trains, feeds and rests them, and lets them go with or
 * without a sale. Training, feeding and resting follow one path: check the request, take the cost,
 * let the rules in Care apply an effect from the master data, and send back the changed rows.
 * Feeding and resting each have two calls that share a handler, where isBought tells whether the
 * item is paid for on the spot or may come from the player's stock.
 */
#include "../rules/Care.h"

#include <set>

#include "../rules/Slugs.h"
#include "Calls.h"

namespace server {
namespace {
void Train(Call& call)
{
    const Master& master = call.world.master;
    Player& player = call.player();
    Racer& racer = player.RacerOf(call.Number(0));
    const TrainingMenu& menu = master.trainings.Get(call.Number(1), Why::NoTraining);
    if (!IsRunning(racer.racerClass)) throw Refusal(Why::NotThisSlug);
    if (racer.isTrained) throw Refusal(Why::IsTrained);
    // The checks on class and isTrained come first, so a refused training uses no action points.
    player.UseActionPoints(GameConstants::Value::ApTraining);
    Care::Train(master.effects.Get(menu.effectId), menu.Months(), player.TheOwner().month, racer);
    ++player.TheOwner().trainings;
    call.Put("ur", racer);
    Calls::PutOwner(call);
}

const MasterItem& FoodOf(const Master& master, int itemId)
{
    const MasterItem& food = master.items.Get(itemId, Why::NoFood);
    // An item that exists but is no food is refused for the same reason as an unknown one.
    if (food.category != ItemCategory::Food) throw Refusal(Why::NoFood);
    return food;
}

void Feed(Call& call, bool isBought)
{
    Player& player = call.player();
    Racer& racer = player.RacerOf(call.Number(0));
    const MasterItem& food = FoodOf(call.world.master, call.Number(1));
    // An item whose currency is Free takes the paying branch even when it is not bought, so it
    // need not be in stock.
    if (isBought || food.currency == Currency::Free) player.Pay(food.currency, food.cost);
    else player.TakeItem(food.id);
    Care::Feed(call.world.master.effects.Get(food.effectId), racer);

    call.Put("ur", racer);
    Calls::PutItems(call);
    if (isBought) Calls::PutGems(call);
}

void Rest(Call& call, bool isBought)
{
    Player& player = call.player();
    Owner& owner = player.TheOwner();
    Racer& racer = player.RacerOf(call.Number(0));
    const int rest = call.Number(1);
    // 0 stands for the spa and for an unknown id alike; the next line refuses the latter, so from
    // there on 0 means the spa.
    const int months = rest == ItemId::RestOneMonth ? 1 : rest == ItemId::RestTwoMonths ? 2 : 0;
    if (months == 0 && rest != ItemId::Spa) throw Refusal(Why::NoRest);
    if (!IsRunning(racer.racerClass)) throw Refusal(Why::NotThisSlug);

    const MasterItem& item = call.world.master.items.Get(rest);
    if (isBought || item.currency == Currency::Free) player.Pay(item.currency, item.cost);
    else player.TakeItem(rest);
    Care::Rest(call.world.master.effects.Get(item.effectId), months, owner.month, racer);
    // The conditional yields one of three counters itself, not its value, so the increment reaches
    // the owner's field.
    ++(months == 1 ? owner.restsOfOneMonth : months == 2 ? owner.restsOfTwoMonths : owner.hotSprings);

    call.Put("ur", racer);
    if (!isBought) Calls::PutItems(call);
    Calls::PutOwner(call);
    if (isBought) Calls::PutGems(call);
}

// The given ids without repetitions, and the unborn foals of broodmares among them.
std::set<int> WhoLeaves(Player& player, const std::vector<int>& racerIds)
{
    std::set<int> leaving(racerIds.begin(), racerIds.end());
    for (const Pregnancy& pregnancy : player.pregnancies.All()) {
        // The row of a pregnancy can outlast the birth. Only a foal that is still a FETUS goes
        // with its mother; a born one stays unless its own id was given.
        const Racer* const foal = player.racers.Find(pregnancy.fetusId);
        if (foal && foal->racerClass == RacerClass::FETUS && leaving.contains(pregnancy.broodmareId))
            leaving.insert(foal->id);
    }
    return leaving;
}

// Removes slugs. Sold ones bring the price that the game shows; the amount in the request is ignored.
void Part(Call& call, const std::vector<int>& racerIds, bool isSold)
{
    Player& player = call.player();
    std::vector<int> gone;
    int price = 0;
    // The full set is settled before the first removal, so the loop does not walk through the
    // tables it changes. An id given twice is sold once.
    for (const int id : WhoLeaves(player, racerIds)) {
        const Racer& racer = player.RacerOf(id);
        // Price and class are read while the slug is still there, before Leave removes it.
        if (isSold) price += Slugs::SellPrice(call.world.master, racer, player.TheOwner().month);
        if (racer.racerClass == RacerClass::FETUS)
            player.pregnancies.RemoveWhere([&](const Pregnancy& pregnancy) { return pregnancy.fetusId == id; });
        player.Leave(id);
        gone.push_back(id);
    }
    Item& gold = player.Stack(ItemId::Gold);
    // Gold stops at the maximum: with a cap of 1000, a stock of 950 and a price of 80 end at 1000.
    // Without a sale the price is 0.
    gold.amount = std::min(call.world.master.Number("MAX_GOLD"), gold.amount + price);
    // Can name more slugs than the request did, since unborn foals left with their mothers.
    Calls::PutIds(call, "ur", gone);
    Calls::PutGold(call);
}
}

const Endpoints Calls::Care{
    {"POST", "ur/#/t/#", Train},
    {"POST", "ur/#/f/#", [](Call& call) { Feed(call, false); }},
    {"POST", "ur/#/fv/#", [](Call& call) { Feed(call, true); }},
    {"POST", "ur/#/rx/#", [](Call& call) { Rest(call, false); }},
    {"POST", "ur/#/rxv/#", [](Call& call) { Rest(call, true); }},
    {"PUT", "ur/#/r", [](Call& call) { Part(call, {call.Number(0)}, false); }},
    {"PUT", "ur/rr", [](Call& call) { Part(call, call.Ints("uril"), false); }},
    {"POST", "ur/s", [](Call& call) { Part(call, call.Ints("uril"), true); }},
};
}
