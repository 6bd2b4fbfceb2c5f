/*
 * Shows the player's inbox and lets its entries be taken or discarded. An entry waits while its
 * status is NotReceived, and Close ends that, so no gift can be taken twice. The kind of an entry
 * decides what receiving it does: items and jockeys are given to the player, racers become new
 * slugs and tickets are drawn in a lottery. Closed entries stay in the table, where ShowPast finds
 * them.
 */
#include "../rules/Lotteries.h"
#include "../rules/Slugs.h"
#include "Calls.h"

namespace server {
namespace {
void ShowPast(Call& call)
{
    std::vector<const InboxEntry*> past;
    for (const InboxEntry& entry : call.player().inbox.All())
        if (entry.status != InboxStatus::NotReceived) past.push_back(&entry);
    call.PutList("uib", past);
}

// An entry that is already closed is refused just like one that does not exist.
InboxEntry& Waiting(Player& player, int id)
{
    InboxEntry& entry = player.inbox.Get(id, Why::NoInboxEntry);
    if (entry.status != InboxStatus::NotReceived) throw Refusal(Why::NoInboxEntry);
    return entry;
}

void Close(InboxEntry& entry, InboxStatus status)
{
    entry.status = status;
    entry.updated = Clock::Text(Clock::Now());
}

void TakeRacer(Call& call, const InboxEntry& entry)
{
    Player& player = call.player();
    const Master& master = call.world.master;
    const Owner& owner = player.TheOwner();
    const BaseRacer& from = master.racers.Get(entry.relationId, Why::NoBaseRacer);
    const Grassland& farm = master.grasslands.Get(owner.grassland);
    const Facility& stable = master.stables.Get(owner.stable);
    // Broodmares and foals have separate limits on the farm, and running slugs are limited by the
    // stable. Sires have no limit here; ReceiveAll applies one to them before it calls this.
    const bool isFull = (IsBroodmare(from.racerClass) && player.Count(IsBroodmare) >= farm.broodmares) ||
                        (IsFoal(from.racerClass) && player.Count(IsFoal) >= farm.racers);
    if (isFull) throw Refusal(Why::FarmIsFull);
    if (IsRunning(from.racerClass) && player.Count(IsRunning) >= stable.racers) throw Refusal(Why::StableIsFull);
    for (int i = 0; i < entry.amount; ++i)
        Slugs::Take(player, from, Slugs::UsualAge(from, owner.month));
}

// A new slug brings skills and factors of its own, so the three lists go out together.
void PutNewRacers(Call& call)
{
    call.PutList("ur", call.player().racers.Changed());
    call.PutList("urs", call.player().skills.Changed());
    call.PutList("urif", call.player().factors.Changed());
}

void Receive(Call& call)
{
    Player& player = call.player();
    InboxEntry& entry = Waiting(player, call.Number(0));
    std::string drawn;
    switch (entry.kind) {
    case InboxKind::Items:
    case InboxKind::Jokeys: player.Give(entry.relationId, entry.amount); break;
    case InboxKind::Racers: TakeRacer(call, entry); break;
    case InboxKind::Tickets: {
        // Two steps lead to the lottery: the entry names the ticket item, and the item's
        // relationId names the lottery.
        const int lottery = call.world.master.items.Get(entry.relationId, Why::NoItem).relationId;
        drawn = Lotteries::Draw(player, Lotteries::Find(call.world, lottery), entry.amount);
        break;
    }
    }
    // Closed only after the gift has been handed over, so a refusal thrown above leaves the entry
    // waiting.
    Close(entry, InboxStatus::DeletedByReceipt);

    Calls::PutItems(call);  // without it the game keeps the entry
    // The text is filled only for tickets, so an empty one means that there is no draw to show.
    if (drawn.empty()) PutNewRacers(call);
    else call.PutText("ga", R"([{"url":)" + drawn + "}]");
    Calls::PutIds(call, "uib", {entry.id});
    Calls::PutGems(call);
}

// Receives all entries for which there is room, and which need no decision by the player.
void ReceiveAll(Call& call)
{
    Player& player = call.player();
    std::vector<int> received;
    // Room is counted anew for each entry, because gifts taken earlier in the loop use it up.
    // Skipped entries stay NotReceived and can be taken later.
    for (InboxEntry& entry : player.inbox.All()) {
        if (entry.status != InboxStatus::NotReceived || entry.kind == InboxKind::Tickets) continue;
        if (entry.kind == InboxKind::Racers) {
            const BaseRacer* from = call.world.master.racers.Find(entry.relationId);
            // The whole amount has to fit: if 10 are allowed and 8 are there, an entry of 2 is
            // taken and one of 3 waits.
            const bool hasRoom = player.Count(IsSaleOrRentalSire) + entry.amount <= GameConstants::Value::MaxSireCount;
            if (!from || !IsSire(from->racerClass) || !hasRoom) continue;
            TakeRacer(call, entry);
        } else {
            const MasterItem* item = call.world.master.items.Find(entry.relationId);
            // Stock is not cut off at the limit. With a limit of 99 and 95 in stock, an entry of 5
            // is left waiting, since 100 > 99.
            if (!item || player.Amount(item->id) + entry.amount > item->most) continue;
            player.Give(item->id, entry.amount);
        }
        Close(entry, InboxStatus::DeletedByReceipt);
        received.push_back(entry.id);
    }
    Calls::PutIds(call, "uib", received);
    Calls::PutItems(call);
    PutNewRacers(call);
    Calls::PutGems(call);
    Calls::PutOwner(call);
}

void Discard(Call& call)
{
    InboxEntry& entry = Waiting(call.player(), call.Number(0));
    Close(entry, InboxStatus::DeletedByDiscard);
    call.PutText("id", std::to_string(entry.id));
}
}

const Endpoints Calls::Inbox{
    {"GET", "u/ib/l/#", PutInbox},
    {"GET", "u/ib/h/l", ShowPast},
    {"GET", "u/ib/a", ReceiveAll},
    {"GET", "u/ib/#", Receive},
    {"DELETE", "u/ib/d/#", Discard},
};

void Calls::PutInbox(Call& call)
{
    std::vector<const InboxEntry*> waiting;
    // The counterpart of ShowPast under the same key: each entry appears in exactly one of the two
    // lists.
    for (const InboxEntry& entry : call.player().inbox.All())
        if (entry.status == InboxStatus::NotReceived) waiting.push_back(&entry);
    call.PutList("uib", waiting);
}
}
