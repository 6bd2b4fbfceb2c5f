/*
 * Answers the calls about battles between slugs: entering a slug in a slot, opening or joining a
 * battle, starting it and storing its result. The handlers check the request, change the player's
 * battleRacers and battles tables, partly through the rules in Battles, and write rows under short
 * keys such as "bur" and "ub". A slug needs an entry in battleRacers before a battle can be
 * created or joined with it, and that entry cannot be dismissed while its battle has no result.
 * Requests that fail a check end in a thrown Refusal.
 */
#include <algorithm>

#include "../Dice.h"
#include "../rules/Battles.h"
#include "../rules/Runners.h"
#include "Calls.h"

namespace server {
namespace {
// Six slots bound to an age and a sex, and one open slot. Fits relies on the open slot having the
// highest number.
constexpr int kSlots = 7;

// The form on which a battle is announced.
struct Form {
    int battleRacerId = 0, sex = 0, age = 0, rank = 0, color = 0, jockey = 0, racecourseId = 0, weather = 1, going = 1,
        hour = 0, minute = 0;

    // Ties the short keys of the "br" object in a Create request to the fields, so a key changed
    // here no longer matches what the game sends.
    void Describe(Columns& column)
    {
        column("buri", battleRacerId);
        column("se", sex);
        column("ai", age);
        column("rri", rank);
        column("ci", color);
        column("ji", jockey);
        column("ri", racecourseId);
        column("rwi", weather);
        column("rci", going);
        column("sh", hour);
        column("sm", minute);
    }
};

// Slots 1 to 6: two years old, three, and older, each for males and then for females. The last slot takes any slug.
bool Fits(int slot, const Racer& racer, int now)
{
    // The open slot skips both the age and the sex check.
    if (slot == kSlots) return true;
    // Whole years, capped at 4, so that a slug of seven still counts as "older".
    const int years = std::min(racer.AgeIn(now) / kYear, 4);
    // Odd slots are male. Integer division gives both slots of a pair the same age: slot 3 yields
    // 2 / 2 + 2 = 3 and slot 4 yields 3 / 2 + 2 = 3. A slug of one year matches none of the six.
    return racer.sex == (slot % 2 == 1 ? Sex::Male : Sex::Female) && years == (slot - 1) / 2 + 2;
}

// Removes a slug from the team. Refuses while it is entered in a battle.
void Dismiss(Player& player, BattleRacer racer)
{
    // The entry is taken by value because its ids are still needed after its row has been removed.
    // A battle blocks the removal only until it has a result.
    const auto waitsForIt = [&](const Battle& battle) { return !battle.hasResult && battle.battleRacerId == racer.id; };
    if (player.battles.FindWhere(waitsForIt)) throw Refusal(Why::WaitsForBattle);
    player.battleRacers.Remove(racer.id);
    if (!player.racers.Find(racer.racerId)) player.Leave(racer.racerId);  // deletes what the battle team still needed
}

// Puts a slug into a slot in place of the one that held it. The slug is checked before Dismiss
// runs, so a slug that does not fit leaves the old entry where it was.
void Register(Call& call)
{
    Player& player = call.player();
    const int now = player.TheOwner().month, slot = call.Number(1);
    const Racer& racer = player.RacerOf(call.Number(0));
    if (slot < 1 || slot > kSlots || !IsRunning(racer.racerClass) || !Fits(slot, racer, now))
        throw Refusal(Why::NotThisSlot);

    // The game has one row for each slot, so a new slug takes over the id of the slot's row.
    const BattleRacer* before = player.battleRacers.FindWhere([&](const BattleRacer& row) { return row.slot == slot; });
    // Saved before Dismiss removes the row that the pointer leads to. It stays 0 when the slot had
    // no row.
    const int id = before ? before->id : 0;
    if (before) Dismiss(player, *before);
    // The age is kept in whole years, unlike the result of AgeIn. The slug itself goes into the
    // entry beside its id, because Create later rates its strength from there.
    const BattleRacer entry{.id = id, .racerId = racer.id, .slot = slot, .age = racer.AgeIn(now) / kYear,
                            .jockeyId = Battles::MainJockey(player, racer.id), .wins = racer.battleWins,
                            .races = racer.battleCount, .racer = racer};
    call.Put("bur", player.battleRacers.Add(entry));
    call.Put("ur", racer);
}

void Unregister(Call& call)
{
    Player& player = call.player();
    const int id = call.Number(0);
    // An unknown id is refused by Get, before Dismiss has touched the team.
    Dismiss(player, player.battleRacers.Get(id, Why::NoBattleRacer));
    // The row is gone by now, so the reply names just its id.
    call.PutText("bur", R"({"id":)" + std::to_string(id) + "}");
}

// Takes the battle by value, so that clearing the members leaves the stored battle complete. They
// travel apart from it, under "jr".
void PutBattle(Call& call, Battle battle)
{
    battle.members.clear();
    call.Put("ub", battle);
}

std::string AllMembers(const Battle& battle)
{
    RowList members;
    for (const std::string& member : battle.members) members.Add(member);
    return members.Text();
}

// The reply for a new battle.
void PutNewBattle(Call& call, const Battle& battle, const std::string& members)
{
    Player& player = call.player();
    const BattleRacer& own = player.battleRacers.Get(battle.battleRacerId, Why::NoBattleRacer);
    Calls::PutOwner(call);
    Calls::PutItems(call);
    // A slug can have left the racers while its entry still stands in the battle team, so "ur" is
    // sent only if the slug is found.
    if (const Racer* racer = player.racers.Find(own.racerId)) call.Put("ur", *racer);
    call.Put("bur", own);
    call.PutText("jr", members);
    PutBattle(call, battle);
}

void Create(Call& call)
{
    Player& player = call.player();
    const Form form = call.Object<Form>("br");
    BattleRacer& own = player.battleRacers.Get(form.battleRacerId, Why::NoBattleRacer);
    // Looked up just to refuse an unknown course before gold and action points are taken; the row
    // itself is not used.
    call.world.master.racecourses.Get(form.racecourseId, Why::NoCourseForBattle);
    // A single reading of the clock serves both times, so the creation time and the start are
    // worked out from the same moment.
    const Moment now = Clock::Now(), start = Battles::StartAt(form.hour, form.minute, now);
    player.Pay(Currency::Gold, GameConstants::Value::PriceToBattle);
    player.UseActionPoints(GameConstants::Value::ApBattle);

    Battle battle{
        .invitationId = Dice::Roll(30'000'000, 99'999'999),  // smaller numbers belong to neighbours
        .sex = form.sex,
        .age = form.age,
        .rank = form.rank,
        .color = form.color,
        .jockey = form.jockey,
        .racecourseId = form.racecourseId,
        .weather = form.weather,
        .going = form.going,
        .hour = form.hour,
        .minute = form.minute,
        .created = Clock::Text(now),
        .start = Clock::Text(start),
        .hostName = player.TheOwner().name,
    };
    const Racer& slug = own.racer;
    // The mean of four abilities, rounded down: 80, 70, 65 and 60 make 275 / 4 = 68. Join hands
    // Open the strength of the host in the same place.
    const int asGood = (slug.speed + slug.stamina + slug.acceleration + slug.spirit) / 4;
    const Battle& opened = Battles::Open(player, own, std::move(battle), asGood);
    // front() needs at least one member, so this relies on Open having filled the list with the
    // host first.
    PutNewBattle(call, opened, opened.members.front());  // only its host: the game asks for the others later
}

// Finds a neighbour by the field the caller picks: Search compares battleId, Join compares id. The
// result is null if none matches, and otherwise points into world.neighbours.
const Neighbour* HostOf(const World& world, int Neighbour::*number, int wanted)
{
    const auto host = std::ranges::find(world.neighbours, wanted, number);
    return host == world.neighbours.end() ? nullptr : &*host;
}

void PutFound(Call& call, Battle battle, int userId, std::string name, std::string crown)
{
    battle.members.clear();
    // The battle's own columns come first, then the two ids that this reply adds to them.
    call.PutText("ub", RowText::Write([&](Columns& column) {
        battle.Describe(column);
        column("urci", battle.battleRacerId);
        column("cii", battle.invitationId);
    }));
    call.PutText("ou", RowText::Write([&](Columns& column) {
        column("userId", userId);
        column("name", name);
        column("crownName", crown);
    }));
}

void Search(Call& call)
{
    Player& player = call.player();
    const int wanted = call.Number(0);
    // Neighbours come before the player's own battles. A neighbour's battle is obtained from
    // Battles::Of for this reply, while an own one is found in the table by the invitationId that
    // Create gave it.
    if (const Neighbour* host = HostOf(call.world, &Neighbour::battleId, wanted))
        return PutFound(call, Battles::Of(player, *host), host->id, host->name, host->crown);
    const Battle* own = player.battles.FindWhere([&](const Battle& row) { return row.invitationId == wanted; });
    if (!own) throw Refusal(Why::NoBattleId);
    PutFound(call, *own, player.id, player.TheOwner().name, player.TheOwner().crownName);
}

void Join(Call& call)
{
    Player& player = call.player();
    // The first number is the id of the hosting neighbour here, while the GET and PUT calls on the
    // same path pass the id of a battle.
    const Neighbour* host = HostOf(call.world, &Neighbour::id, call.Number(0));
    if (!host) throw Refusal(Why::NoBattle);
    BattleRacer& own = player.battleRacers.Get(call.Number(1), Why::NoBattleRacer);
    const Battle& joined = Battles::Open(player, own, Battles::Of(player, *host), host->strength);
    PutNewBattle(call, joined, AllMembers(joined));
}

// Serves as a call of its own and as the last part of the reply to Start.
void ShowMembers(Call& call)
{
    Player& player = call.player();
    const Battle& battle = player.battles.Get(call.Number(0), Why::NoBattle);
    call.Put("bur", player.battleRacers.Get(call.Number(1), Why::NoBattleRacer));
    call.PutText("jr", AllMembers(battle));
    PutBattle(call, battle);
}

void Start(Call& call)
{
    Player& player = call.player();
    Calls::PutGold(call);
    call.Put("utsi", Battles::Start(player, player.battles.Get(call.Number(0), Why::NoBattle)));
    // Reads the same two numbers from the path, so both calls must keep the battle first and the
    // entry second.
    ShowMembers(call);
}

void Finish(Call& call)
{
    Player& player = call.player();
    Battle& battle = player.battles.Get(call.Number(0), Why::NoBattle);
    const int order = call.Int("ro");
    // The place reached counts from 1 up to the number of runners. It is checked before
    // Battles::Finish, so that no other value gets into a result.
    if (order < 1 || order > static_cast<int>(Runners::kSize)) throw Refusal(Why::BadParameter);
    Battles::Finish(player, battle, order);
    // Fetched after Battles::Finish, so that the reply shows the entry as the result left it.
    const BattleRacer& own = player.battleRacers.Get(battle.battleRacerId, Why::NoBattleRacer);
    if (const Racer* racer = player.racers.Find(own.racerId)) call.Put("ur", *racer);
    call.Put("bur", own);
    PutBattle(call, battle);
}

void Nothing(Call&) {}
}

// Each # in a path is a number that the handler reads by position with call.Number, counting from
// 0, so path and handler have to change together.
const Endpoints Calls::Battles{
    {"POST", "bur/ur/#/brt/#", Register},
    {"DELETE", "bur/dl/#", Unregister},
    {"POST", "ub", Create},
    {"GET", "ub/bi/#", Search},
    {"GET", "ub/#/bur/#", ShowMembers},
    {"POST", "ub/#/bur/#", Join},
    {"PUT", "ub/#/bur/#", Start},
    {"PUT", "ub/#", Finish},
    // Calls that the game has and never makes.
    {"GET", "ub/#/bur/#/s", Nothing},
    {"POST", "bur/put/ur/#/brt/#", Nothing},
    {"PUT", "ub/put/#", Nothing},
};

void Calls::PutBattles(Call& call)
{
    RowList battles, members;
    for (Battle battle : call.player().battles.All()) {
        // The loop works on a copy of each battle. exchange empties the copy's members while they
        // are added to one list for all battles, so the rows go out without them and the stored
        // battles keep theirs.
        for (const std::string& member : std::exchange(battle.members, {})) members.Add(member);
        battles.Add(battle);
    }
    call.PutAll("bur", call.player().battleRacers);
    call.PutText("jr", members.Text());
    call.PutText("ub", battles.Text());
}
}
