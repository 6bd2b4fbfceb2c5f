#include <algorithm>

#include "../Dice.h"
#include "../rules/Field.h"
#include "Calls.h"

namespace {
constexpr int kSlots = 7, kGold = 100'000, kActionPoints = 2;
constexpr int kAnyWeather = 4, kAnyGoing = 5;
constexpr Moment kEarliest = 5 * 60, kLatest = 120 * 60;

// The form on which a battle is announced.
struct Form {
    int battleRacerId = 0, sex = 0, age = 0, rank = 0, color = 0, jockey = 0, racecourseId = 0, weather = 1, going = 1,
        hour = 0, minute = 0;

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

// Two years old, three, and older; male and female in turn. The last slot is for a favourite.
bool Fits(int slot, const Racer& racer, int now)
{
    if (slot == kSlots) return true;
    const int years = std::min(racer.AgeIn(now) / 12, 4);
    return racer.sex == (slot % 2 == 1 ? Sex::Male : Sex::Female) && years == (slot - 1) / 2 + 2;
}

void Register(Call& call)
{
    Player& player = call.player();
    const int now = player.TheOwner().month, slot = call.Number(1);
    const Racer& racer = player.RacerOf(call.Number(0));
    if (slot < 1 || slot > kSlots || !IsRunning(racer.racerClass) || !Fits(slot, racer, now))
        throw Refusal(Why::NotThisSlot);
    if (player.battleRacers.FindWhere([&](const BattleRacer& other) { return other.racerId == racer.id; }))
        throw Refusal(Why::SlotIsTaken);
    player.battleRacers.RemoveWhere([&](const BattleRacer& other) { return other.slot == slot; });

    BattleRacer entry{.owner = player.code, .racerId = racer.id, .slot = slot, .age = racer.AgeIn(now) / 12,
                      .racer = racer};
    for (const RaceRecord& record : player.records.All()) {
        if (record.racerId != racer.id) continue;
        ++entry.races;
        entry.wins += record.order == 1;
    }
    call.Put("bur", player.battleRacers.Add(std::move(entry)));
    call.Put("ur", racer);
}

void Unregister(Call& call)
{
    const int id = call.player().battleRacers.Get(call.Number(0), Why::NoBattleRacer).id;
    call.player().battleRacers.Remove(id);
    call.PutText("bur", R"({"id":)" + std::to_string(id) + "}");
}

std::string Member(Entrant entrant, int place, std::string ownerName, int rarity, int wins, int races)
{
    return RowText::Write([&](Columns& column) {
        entrant.Describe(column);
        column("id", place);
        column("ow", ownerName);
        column("rri", rarity);
        column("a", entrant.age);
        column("tw", wins);
        column("tr", races);
    });
}

void PutBattle(Call& call, Battle battle)
{
    battle.members.clear();
    call.Put("ub", battle);
}

void PutMembers(Call& call, const Battle& battle)
{
    std::string members;
    for (const std::string& member : battle.members) members += (members.empty() ? "" : ",") + member;
    call.PutText("jr", '[' + members + ']');
}

void Create(Call& call)
{
    Player& player = call.player();
    const Owner& owner = player.TheOwner();
    const Form form = call.Object<Form>("br");
    const BattleRacer& host = player.battleRacers.Get(form.battleRacerId, Why::NoBattleRacer);
    call.world.master.racecourses.Get(form.racecourseId, Why::NoCourseForBattle);
    const Moment now = Clock::Now();
    const Moment start = Moment{Clock::Day(now)} * Clock::kDay + form.hour * 3600 + form.minute * 60;
    constexpr Moment kOnTheWay = 60;  // a request takes its time
    if (start < now + kEarliest - kOnTheWay || start > now + kLatest) throw Refusal(Why::BadStartTime);
    player.Pay(Currency::Gold, kGold);
    player.UseActionPoints(kActionPoints);

    // Neighbours fill the field with slugs as good as the host's.
    const Racer& racer = host.racer;
    std::vector<int> skills;
    for (const Skill& skill : player.skills.All())
        if (skill.racerId == host.racerId && skill.isActive) skills.push_back(skill.skillId);
    auto field = Field::MakeRivals(call.world.master, RacerClass::Highest,
                                   (racer.speed + racer.stamina + racer.acceleration + racer.spirit) / 4,
                                   call.world.balance.rivalSpread, Field::kSize - 1);
    Entrant own = Field::Enter(racer, host.jockeyId, host.age, skills);
    own.racerId = host.racerId;
    field.insert(field.begin(), std::move(own));
    Field::SetOdds(field, call.world.balance.oddsSharpness);

    player.battles.RemoveWhere([](const Battle&) { return true; });
    Battle& battle = player.battles.Add({
        .battleRacerId = host.id,
        .invitationId = Dice::Roll(10'000'000, 99'999'999),
        .joined = static_cast<int>(field.size()),
        .sex = form.sex,
        .age = form.age,
        .rank = form.rank,
        .color = form.color,
        .jockey = form.jockey,
        .racecourseId = form.racecourseId,
        .weather = form.weather == kAnyWeather ? Dice::Roll(1, kAnyWeather - 1) : form.weather,
        .going = form.going == kAnyGoing ? Dice::Roll(1, kAnyGoing - 1) : form.going,
        .hour = form.hour,
        .minute = form.minute,
        .created = Clock::Text(now),
        .start = Clock::Text(start),
        .hostName = owner.name,
    });
    for (std::size_t place = 0; place < field.size(); ++place) {
        const auto& neighbours = call.world.neighbours;
        const std::string& name = place == 0 ? owner.name : neighbours[place % neighbours.size()].name;
        battle.members.push_back(Member(field[place], static_cast<int>(place), name, racer.rarity,
                                        place == 0 ? host.wins : Dice::Roll(1, 9), place == 0 ? host.races : 10));
    }

    Calls::PutOwner(call);
    call.PutList("ui", player.items.Changed());
    call.Put("ur", player.RacerOf(host.racerId));
    call.Put("bur", host);
    call.PutText("jr", battle.members.front());
    PutBattle(call, battle);
}

void Search(Call& call)
{
    Player& player = call.player();
    Battle* found = player.battles.FindWhere([&](const Battle& row) { return row.invitationId == call.Number(0); });
    if (!found) throw Refusal(Why::NoBattle);
    Battle battle = *found;
    battle.members.clear();
    call.PutText("ub", RowText::Write([&](Columns& column) {
        battle.Describe(column);
        column("urci", battle.battleRacerId);
        column("cii", battle.invitationId);
    }));
    int userId = player.id;
    Owner& owner = player.TheOwner();
    call.PutText("ou", RowText::Write([&](Columns& column) {
        column("userId", userId);
        column("name", owner.name);
        column("crownName", owner.crownName);
    }));
}

void ShowMembers(Call& call)
{
    Player& player = call.player();
    const Battle& battle = player.battles.Get(call.Number(0), Why::NoBattle);
    call.Put("bur", player.battleRacers.Get(call.Number(1), Why::NoBattleRacer));
    PutMembers(call, battle);
    PutBattle(call, battle);
}

void Start(Call& call)
{
    Calls::PutGold(call);
    ShowMembers(call);
}

void Nothing(Call&) {}
}

const Endpoints Calls::Battles{
    {"POST", "bur/ur/#/brt/#", Register},
    {"DELETE", "bur/dl/#", Unregister},
    {"POST", "ub", Create},
    {"GET", "ub/bi/#", Search},
    {"GET", "ub/#/bur/#", ShowMembers},
    {"PUT", "ub/#/bur/#", Start},
    // Calls that the game has and never makes.
    {"GET", "ub/#/bur/#/s", Nothing},
    {"POST", "bur/put/ur/#/brt/#", Nothing},
    {"POST", "ub/#/bur/#", Nothing},
    {"PUT", "ub/#", Nothing},
    {"PUT", "ub/put/#", Nothing},
};
