/*
 * Answers the calls about the owner: passing a month, contracts, crown name and icon, shop,
 * missions and action points. A handler typically looks up the row that was asked for, throws
 * Refusal if a rule forbids the change, pays, changes the player's tables, and last writes the
 * changed tables into the reply. The reply must come last because it is built from the player's
 * state at that moment.
 */
#include <algorithm>

#include "../rules/Friendship.h"
#include "../rules/Milestones.h"
#include "../rules/Months.h"
#include "../rules/Slugs.h"
#include "Calls.h"

namespace server {
namespace {
void PassMonth(Call& call)
{
    Player& player = call.player();
    player.UseActionPoints(GameConstants::Value::ApNextMonth);
    // The ids of the retired racers come from this step alone, so they are kept until the reply is
    // written.
    const auto retired = Months::Advance(player);
    Friendship::PassMonth(player);
    Milestones::Celebrate(player);

    Calls::PutOwner(call);
    call.PutList("ur", player.racers.Changed());
    call.PutAll("urw", player.weather);
    Calls::PutIds(call, "rtr", retired);
    call.PutList("uib", player.inbox.Changed());
    call.PutText("fl", Friendship::Profiles(player));
}

void ContractStable(Call& call)
{
    Player& player = call.player();
    const Facility& stable = call.world.master.stables.Get(call.Number(0), Why::NoStable);
    // A stable may be exactly full: if it holds 10, a player with 10 running racers may move in,
    // and one with 11 is refused before paying.
    if (player.Count(IsRunning) > stable.racers) throw Refusal(Why::StableIsFull);
    player.Pay(Currency::Gem, stable.cost);
    player.TheOwner().stable = stable.id;
    // The contract counts from the current month, also when the player takes the same stable
    // again.
    player.TheOwner().stableContractMonth = player.TheOwner().month;
    Calls::PutOwner(call);
    Calls::PutGems(call);
}

void ContractGrassland(Call& call)
{
    Player& player = call.player();
    const Grassland& grassland = call.world.master.grasslands.Get(call.Number(0), Why::NoGrassland);
    // Broodmares and foals have separate limits, and exceeding either one refuses the contract.
    // The limit for foals is the grassland's field racers.
    if (player.Count(IsBroodmare) > grassland.broodmares ||
        player.Count(IsFoal) > grassland.racers)
        throw Refusal(Why::FarmIsFull);
    player.Pay(Currency::Gold, grassland.cost);
    player.TheOwner().grassland = grassland.id;
    player.TheOwner().grasslandContractMonth = player.TheOwner().month;
    Calls::PutOwner(call);
    Calls::PutItems(call);
}

void ChangeCrownName(Call& call)
{
    const std::string name = call.Text("cn");
    // An empty name skips the check and is stored as it is, which is how a player removes the
    // crown name.
    if (!name.empty()) Slugs::CheckName(call.player(), name, 1, GameConstants::Value::MaxCrownNameLength, true);
    call.player().TheOwner().crownName = name;
    call.player().TheOwner().isPrefixCrownName = call.Flag("ipcn");
    Calls::PutOwner(call);
}

void ChangeIcon(Call& call)
{
    call.player().TheOwner().iconRacerId = call.player().RacerOf(call.Number(0)).id;
    Calls::PutOwner(call);
}

void Buy(Call& call)
{
    Player& player = call.player();
    const ShopItem& offer = call.world.master.shopItems.Get(call.Number(0), Why::NoShopItem);
    player.Pay(offer.currency, offer.price);
    // An offer holds no items itself. Each ItemSet row with the offer's group is one part of it,
    // so an offer whose group has three rows gives three kinds of item for one price.
    for (const ItemSet& part : call.world.master.itemSets)
        if (part.group == offer.group) player.Give(part.itemId, part.amount);
    Calls::PutItems(call);
    Calls::PutGems(call);
}

void ForgetEndedItems(Call& call)
{
    const auto ids = call.Ints("ids");
    call.player().items.RemoveWhere([&](const Item& item) {
        // The game names the items, but the server's clock decides. An item goes only if it has an
        // end time, that time has passed and its id is in the list. The test for an empty end time
        // must stay first, so that Clock::Read never gets an empty text.
        return !item.endTime.empty() && Clock::Read(item.endTime) < Clock::Now() &&
               std::ranges::find(ids, item.id) != ids.end();
    });
}

void CompleteMission(Call& call)
{
    Player& player = call.player();
    const Mission& mission = call.world.master.missions.Get(call.Number(0), Why::NoMission);
    const auto isIt = [&](const CompletedMission& row) { return row.missionId == mission.id; };
    if (!mission.isOffered) throw Refusal(Why::NoMission);
    // A reward is given once: the row added below makes a second call for the same mission stop
    // here.
    if (player.missions.FindWhere(isIt)) throw Refusal(Why::MissionIsDone);
    const auto& done = player.missions.Add({.missionId = mission.id, .isReceived = true});
    player.Send(mission.itemId, mission.amount, "ミッション達成のごほうびです。\n「" + mission.name + "」");

    Calls::PutItems(call);
    Calls::PutGems(call);
    call.Put("ucm", done);
    // Relies on Send having added a message to the inbox above; back() needs a list that is not
    // empty.
    call.Put("uib", *player.inbox.Changed().back());
}

void RecoverActionPoints(Call& call, bool isBought)
{
    Player& player = call.player();
    const MasterItem& drink = call.world.master.items.Get(ItemId::Drink);
    if (isBought) player.Pay(drink.currency, drink.cost);
    else player.TakeItem(drink.id);
    // The points are set to the maximum, not added to what is left, and their time starts again
    // from now.
    player.TheOwner().actionPoints = call.world.master.Number("MAX_ACTIVE_POINT");
    player.TheOwner().actionPointTime = Clock::Text(Clock::Now());

    if (isBought) Calls::PutGems(call);
    else Calls::PutItems(call);
    Calls::PutOwner(call);
}
}

const Endpoints Calls::Owner{
    {"POST", "u/m", PassMonth},
    {"PUT", "u/s/#", ContractStable},
    {"PUT", "u/g/#", ContractGrassland},
    {"PUT", "u/c", ChangeCrownName},
    {"PUT", "u/o/#", ChangeIcon},
    {"POST", "u/psi/#", Buy},
    {"POST", "u/gg/#", PutGems},  // gives nothing: only returns the balance
    {"DELETE", "u/ui/ds", ForgetEndedItems},
    {"GET", "u/wm", PutWeeklyMission},
    {"POST", "u/cm/#", CompleteMission},
    {"POST", "u/r/ap", [](Call& call) { RecoverActionPoints(call, false); }},
    {"POST", "u/r/apv", [](Call& call) { RecoverActionPoints(call, true); }},
};
}
