/*
 * Takes a battle from its conditions to its result. Of() fills in the battle of a neighbour;
 * Open() checks the player's entry, draws the rivals and stores the whole field as rows of text in
 * the battle. Start() reads those rows back into a held race, and Finish() writes the result to
 * the battle, the entry and the slug. Open() clears the table before it adds, so it leaves a
 * single battle stored.
 */
#include "Battles.h"

#include <algorithm>
#include <tuple>

#include "../Dice.h"
#include "Rivals.h"
#include "shared/ColorMix.h"
#include "shared/Numbers.h"
#include "shared/Racing.h"

namespace server {
namespace {
// One above the last real value: Open() rolls 1 to 3 for any weather, and 1 to 4 for any going.
constexpr int kAnyWeather = 4, kAnyGoing = 5;
constexpr Moment kMinute = 60, kEarliest = GameConstants::Value::MinMinutesToBattle * kMinute,
                 kLatest = GameConstants::Value::MaxMinutesToBattle * kMinute;

// Two colours that mix to the one that the host demands.
std::pair<int, int> PaintsOf(int wanted)
{
    using enum ColorEnum;
    // Pairs are tried in this order and the first match is taken. A colour may be paired with
    // itself.
    constexpr ColorEnum kPaints[] = {yellow, red, blue, gold};
    for (const ColorEnum one : kPaints)
        for (const ColorEnum other : kPaints)
            if (static_cast<int>(Rules::MixColors(one, other)) == wanted)
                return {static_cast<int>(one), static_cast<int>(other)};
    // No pair gives the wanted colour: both come back as 0.
    return {};
}

// A member of a battle, as the game's list shows it.
struct Member {
    // Index in the field; 0 is the player's slug.
    int place = 0;
    std::string ownerName;
    int rarity = 1, wins = 0, races = 0;
    Entrant entrant;

    void Describe(Columns& column)
    {
        // The entrant's columns share the row with those of the list, so Start() can read a member
        // straight into an Entrant.
        entrant.Describe(column);
        column("id", place);
        column("ow", ownerName);
        column("rri", rarity);
        column("a", entrant.age);
        column("tw", wins);
        column("tr", races);
    }
};

// The slug runs as the copy kept in the entry, but with the skills that are active in the player's
// table at this moment.
Entrant Enter(Player& player, const BattleRacer& own)
{
    std::vector<int> skills;
    for (const Skill& skill : player.skills.All())
        if (skill.racerId == own.racerId && skill.isActive) skills.push_back(skill.skillId);
    Entrant entrant = Runners::Enter(own.racer, own.jockeyId, own.age, std::move(skills));
    entrant.racerId = own.racerId;  // own.racer.id is the entry's id
    entrant.strategy = entrant.BestStrategy();  // the player cannot choose it in a battle
    return entrant;
}

// The card for battles on that course, with the sex and age that the host demands.
RaceCard CardOf(const Master& master, const Battle& battle)
{
    const auto card = std::ranges::find_if(master.raceCards, [&](const RaceCard& card) {
        return card.useType == RaceCard::kForBattles && card.racecourseId == battle.racecourseId;
    });
    if (card == master.raceCards.end()) throw Refusal(Why::NoCourseForBattle);
    // A copy, because the host's conditions must not change the master table.
    RaceCard own = *card;
    own.sex = static_cast<Sex>(battle.sex);
    if (battle.age > 0) own.ageConditionId = battle.age;  // same ids as for races
    return own;
}

void CheckEntry(const Battle& battle, const BattleRacer& entry)
{
    const Racer& slug = entry.racer;
    const Looks& looks = slug.looks;
    const ColorEnum color = Rules::MixColors(static_cast<ColorEnum>(looks.color1), static_cast<ColorEnum>(looks.color2));
    const auto hurdle = Rules::FirstHurdle({slug.sex, entry.age, slug.rarity, color, entry.jockeyId},
                                           {battle.sex, battle.age, battle.rank, battle.color, battle.jockey});
    // The cast needs BattleHurdle and Why to use the same numbers for the same reasons.
    if (hurdle != Rules::BattleHurdle::None) throw Refusal(static_cast<Why>(hurdle));
}

// Makes the rivals meet the host's conditions for jockey and colour. CardOf() takes care of sex and age.
void Adapt(std::vector<Entrant>& rivals, const Battle& battle)
{
    for (Entrant& rival : rivals) {
        if (battle.jockey > 0) rival.jockeyId = kApprentice;
        if (battle.color == 0) continue;
        std::tie(rival.looks.color1, rival.looks.color2) = PaintsOf(battle.color);
    }
}

// The names of the neighbours, with the host first.
std::vector<std::string> OwnersOfRivals(const World& world, const std::string& host)
{
    std::vector<std::string> names;
    for (const Neighbour& neighbour : world.neighbours) names.push_back(neighbour.name);
    // The other neighbours keep their order. If none has the host's name, nothing moves.
    std::ranges::stable_partition(names, [&](const std::string& name) { return name == host; });
    return names;
}
}

Moment Battles::StartAt(int hour, int minute, Moment now)
{
    constexpr Moment kOnTheWay = kMinute;  // allows for the time that a request takes
    Moment start = Moment{Clock::Day(now)} * Clock::kDay + (hour * 60 + minute) * kMinute;
    // A start that is too far ahead is taken as counted from yesterday: at 00:05, a start of 24:30
    // first comes out as 00:30 tomorrow, and one day less makes it 00:30 today.
    if (start > now + kLatest) start -= Clock::kDay;
    if (start < now + kEarliest - kOnTheWay || start > now + kLatest) throw Refusal(Why::BadStartTime);
    return start;
}

Battle Battles::Of(Player& player, const Neighbour& neighbour)
{
    constexpr Moment kEvery = 30 * kMinute;
    // The next half hour strictly after the earliest start: 10:10 gives 10:30, and so does 10:00
    // exactly.
    const Moment start = ((Clock::Now() + kEarliest) / kEvery + 1) * kEvery;
    const Weather weather = player.WeatherAt(neighbour.courseId);
    // The count of those who joined is one short of a full field, which leaves a place for the
    // player's slug.
    return {
        .id = neighbour.id,
        .invitationId = neighbour.battleId,
        .joined = static_cast<int>(Runners::kSize) - 1,
        .racecourseId = neighbour.courseId,
        .weather = weather.weather,
        .going = weather.going,
        .hour = static_cast<int>(start / 3600 % 24),
        .minute = static_cast<int>(start / 60 % 60),
        .created = Clock::Text(Clock::Now()),
        .start = Clock::Text(start),
        .hostName = neighbour.name,
    };
}

int Battles::MainJockey(Player& player, int racerId)
{
    // The answer if no pair has more rides than this. On a tie, the pair found first is kept.
    RacerJockey most{.jockeyId = kApprentice};
    for (const RacerJockey& pair : player.jockeys.All())
        if (pair.racerId == racerId && pair.races > most.races) most = pair;
    return most.jockeyId;
}

Battle& Battles::Open(Player& player, BattleRacer& own, Battle battle, int strength)
{
    // Drawn once and stored with the battle, so that Start() uses the same weather and going.
    if (battle.weather == kAnyWeather) battle.weather = Dice::Roll(1, kAnyWeather - 1);
    if (battle.going == kAnyGoing) battle.going = Dice::Roll(1, kAnyGoing - 1);
    const RaceCard card = CardOf(player.world.master, battle);
    // Comes before the table is cleared, so that a refusal leaves the previous battle in place.
    CheckEntry(battle, own);
    // Another jockey may have ridden it since it was registered.
    if (own.jockeyId == kApprentice && battle.jockey == 0) own.jockeyId = MainJockey(player, own.racerId);
    auto field = Runners::MakeRivals(player.world, card, own.jockeyId, strength);
    // Runs before the player's slug joins the field, whose colours and jockey must stay as
    // entered.
    Adapt(field, battle);
    Rivals::KeepNamesApart(player, field);
    // Goes to the front, since place 0 means the player in the loop below. The odds are set
    // afterwards, over the whole field.
    field.insert(field.begin(), Enter(player, own));
    Runners::SetOdds(player.world, card, field);
    Runners::Strengthen(field, player.world.balance);

    const auto owners = OwnersOfRivals(player.world, battle.hostName);
    for (std::size_t place = 0; place < field.size(); ++place) {
        Member member{.place = static_cast<int>(place), .ownerName = player.TheOwner().name,
                      .rarity = own.racer.rarity, .wins = own.wins, .races = own.races, .entrant = field[place]};
        if (place > 0) {
            // A neighbour who hosts owns the rival at place 1. Names repeat when there are fewer
            // neighbours than rivals: with four, place 5 has the same owner as place 1.
            member.ownerName = owners[(place - 1) % owners.size()];
            member.races = Dice::Roll(5, 30);
            // At most a third of the races, so 0 to 10 wins for 30 races.
            member.wins = Dice::Roll(0, member.races / 3);
        }
        battle.members.push_back(RowText::Write(member));
    }
    // Drops the neighbour's id that Of() puts here.
    battle.id = 0;
    battle.battleRacerId = own.id;
    battle.joined = static_cast<int>(field.size());
    player.battles.Clear();
    return player.battles.Add(std::move(battle));
}

RaceState& Battles::Start(Player& player, const Battle& battle)
{
    const Owner& owner = player.TheOwner();
    if (battle.hasResult || owner.state != GameState::Normal) throw Refusal(Why::BattleIsOver);
    // The card is found again from the racecourse, by the same search as in Open().
    const int cardId = CardOf(player.world.master, battle).id;

    std::vector<Entrant> field(battle.members.size());
    for (std::size_t i = 0; i < field.size(); ++i) RowText::Read(battle.members[i], field[i]);
    return player.heldRace.Add(
        {.id = Player::kOnly, .text = Runners::HeldRace(field, cardId, battle.going, battle.weather)});
}

void Battles::Finish(Player& player, Battle& battle, int order)
{
    // A second call must not count the race again.
    if (battle.hasResult) return;
    battle.hasResult = true;
    battle.order = order;
    BattleRacer& racer = player.battleRacers.Get(battle.battleRacerId, Why::NoBattleRacer);
    // The entry keeps a record of its own, which Open() shows in the list of members.
    ++racer.races;
    racer.wins += order == 1;
    Racer* const own = player.racers.Find(racer.racerId);
    if (!own) return;  // the slug has left the farm; its copy can still race
    ++own->battleCount;  // its total: it may have several slots
    own->battleWins += order == 1;
}

void Battles::GiveBackLost(Player& player)
{
    const Battle* const lost = player.battles.FindWhere([&](const Battle& battle) {
        return !battle.hasResult && !player.battleRacers.Find(battle.battleRacerId);
    });
    if (!lost) return;
    // The host's name must be read before Clear(), because `lost` points into that table.
    if (lost->hostName == player.TheOwner().name)
        player.Send(ItemId::Gold, GameConstants::Value::PriceToBattle, "だれも出られない対戦が ありました。\n主催のお金を おかえしします。");
    player.battles.Clear();
}
}
