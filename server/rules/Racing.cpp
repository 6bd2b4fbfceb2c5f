/*
 * Takes a slug through a race in two steps, with the game's result in between. Entering checks the
 * slug, pays the jockey, builds the field and leaves the race in the player's data, with a note in
 * the diary of who runs where. Finishing accepts a result only if it matches that note, then
 * writes the record, pays the prize and settles the slug's class. The record has to come before
 * the honours, which are counted from the records. The age rules also serve the monthly calendar
 * and the letters.
 */
#include "Racing.h"

#include <algorithm>
#include <set>

#include "../Dice.h"
#include "Care.h"
#include "Rivals.h"
#include "shared/Ages.h"
#include "shared/Racing.h"

namespace server {
using namespace GameConstants::Value;

namespace {
// Ids of race cards. Honour looks for them among the G1 races that a slug has won, so a card of
// another grade would never count.
constexpr int kTripleCrown[] = {420, 518, 1025}, kFemaleTripleCrown[] = {419, 519, 1024};
constexpr std::size_t kHallOfFameWins = 3;

bool IsOpen(Player& player, const RaceCard& card, const Racer& racer)
{
    const int now = player.TheOwner().month;
    const AgeCondition& ages = player.world.master.ageConditions.Get(card.ageConditionId);
    // The skill opens races of the other sex only while it is active.
    const bool runsWithBoth = player.skills.FindWhere([&](const Skill& skill) {
        return skill.racerId == racer.id && skill.skillId == SkillIdNeither && skill.isActive;
    });
    const Rules::RaceEntrant slug{.ageMonth = racer.AgeIn(now), .sex = racer.sex,
                                  .classId = static_cast<int>(racer.racerClass), .mayRunWithOtherSex = runsWithBoth};
    const Rules::RaceTerms race{.classId = static_cast<int>(card.racerClass), .sex = card.sex, .fromMonth = ages.from,
                                .toMonth = ages.to};
    // Cards come back each year, so only the month within the year counts: a card of month 1 is
    // open in months 1, 13 and 25.
    return card.month == now % kYear && Rules::MayEnter(slug, race);
}

// Throws at the first rule that the slug breaks, so the player gets one reason. Nothing has been
// paid or changed by then.
void CheckEntry(Player& player, const RaceCard& card, const Racer& racer)
{
    const int now = player.TheOwner().month;
    if (!IsRunning(racer.racerClass)) throw Refusal(Why::NotThisSlug);
    if (now < racer.returnMonth) throw Refusal(Why::IsResting);
    if (racer.isRaced) throw Refusal(Why::IsRaced);
    if (racer.exhaustion >= 100) throw Refusal(Why::IsExhausted);
    if (racer.AgeIn(now) < EnableRaceAgeMonth || Racing::IsTooOldForDebut(racer, now) || !IsOpen(player, card, racer))
        throw Refusal(Why::NotOpenToIt);
}

// In a farm's first years, races are very open. Then they become less so until the seventh year, and more so again
// until the twentieth.
Runners::Openness OpennessOf(Player& player, const RaceCard& card, const Racer& racer)
{
    const Balance& balance = player.world.balance;
    if (player.IsGuided()) {  // the tutorial's race is close, but mostly won, whichever slug the player chose
        const auto& headStarts = balance.firstHeadStart;
        // Farms of earlier versions do not tell which slug it is: their `baseRacer` is 0.
        const int chosen = std::clamp(racer.baseRacer, 1, static_cast<int>(headStarts.size()));
        // The list counts from 0 and the starters from 1: starter 2 gets the second head start. A
        // number beyond the list gets the last one.
        return {.percent = 100, .headStart = headStarts.at(static_cast<std::size_t>(chosen - 1)), .closeness = 45};
    }

    constexpr int kYoung = 36, kKnown = 60, kGrownUp = 84, kOld = 240;  // months
    const int month = player.TheOwner().month;
    // A straight line between two values, flat before and after. These are integers, so it must
    // multiply before it divides: from 0 at month 36 to 10 at month 60, month 48 gives 10 * 12 /
    // 24 = 5, while 12 / 24 alone would be 0.
    const auto between = [month](int from, int first, int to, int last) {
        return first + (last - first) * (std::clamp(month, from, to) - from) / (to - from);
    };
    const int inG1 = between(kYoung, 0, kKnown, balance.headStart);  // in G1 races, the head start comes only with time
    if (month < kGrownUp)
        return {.percent = between(kYoung, balance.evenPercent, kGrownUp, balance.leastEvenPercent),
                .headStart = card.grade == Grade::G1 ? inG1 : balance.headStart};
    // At month 84 both formulas give leastEvenPercent, so the percentage does not jump there. From
    // then on, the head start no longer depends on the grade.
    return {.percent = between(kGrownUp, balance.leastEvenPercent, kOld, balance.lateEvenPercent),
            .headStart = balance.lateHeadStart};
}

void PayJockey(Player& player, int jockeyId)
{
    // A jockey is paid with the item that the master data links to him. One without such an item
    // cannot be hired.
    const auto ticket = std::ranges::find_if(player.world.master.items, [&](const MasterItem& item) {
        return item.relation == ItemRelation::Jockey && item.relationId == jockeyId;
    });
    if (ticket == player.world.master.items.end()) throw Refusal(Why::NoJockey);
    player.PayForItem(ticket->id);
}

// The slug's skills for the race. Inactive ones may awaken in it; the game shows this after the race.
std::vector<int> DrawSkills(Player& player, int racerId)
{
    // The awakenings of the race before must go first, or Enter could take an old quick run for a
    // new one.
    player.awakenings.Clear();
    std::vector<int> skills;
    for (const Skill& skill : player.skills.All()) {
        if (skill.racerId != racerId) continue;
        // The dice are rolled only for inactive skills. An awakening is noted in its own table;
        // the skill's row stays inactive here.
        const bool awakens = !skill.isActive && Dice::Percent(player.world.balance.awakeningPercent);
        if (awakens) player.awakenings.Add({.racerId = racerId, .skillId = skill.skillId, .isActive = true});
        // When quick run awakens, the game adds it itself.
        if (skill.isActive || (awakens && skill.skillId != SkillIdQuickRun)) skills.push_back(skill.skillId);
    }
    return skills;
}

void CountRide(Player& player, int racerId, int jockeyId)
{
    RacerJockey* pair = player.jockeys.FindWhere(
        [&](const RacerJockey& row) { return row.racerId == racerId && row.jockeyId == jockeyId; });
    // The first ride of the two together has no row yet, so one is made before the ride is
    // counted.
    if (!pair) pair = &player.jockeys.Add({.racerId = racerId, .jockeyId = jockeyId});
    ++pair->races;
}

// Returns the id of the racer with order 1, or 0 if the text holds no list or no such row.
int WinnerOf(const std::string& rows)
{
    int winner = 0;
    const auto from = rows.find('['), to = rows.rfind(']');
    if (from == rows.npos || to == rows.npos) return winner;
    RowText::ReadList(std::string_view(rows).substr(from, to - from + 1), [&](Columns& column) {
        int order = 0, racerId = 0;
        column("order", order);
        column("racerId", racerId);
        if (order == 1) winner = racerId;
    });
    return winner;
}

// A win moves a slug up one class. After a first defeat, it is in the class of those without a win.
RacerClass ClassAfter(RacerClass now, bool hasWon)
{
    // A win in the first race skips the class without a win: from BEFORE_DEBUT it leads straight
    // to ENTRY_CLASS.
    if (now == RacerClass::BEFORE_DEBUT || now == RacerClass::NO_VICTORY)
        return hasWon ? RacerClass::ENTRY_CLASS : RacerClass::NO_VICTORY;
    // Moving up adds one to the enum's number, so the classes must stay in rising order without
    // gaps. A defeat changes nothing here, and neither does a win in the highest class.
    return hasWon && now < RacerClass::HIGHEST_CLASS ? static_cast<RacerClass>(static_cast<int>(now) + 1) : now;
}

void PayPrize(Player& player, const RaceCard& card, int order)
{
    const int prize = card.Prize(order);
    Item& gold = player.Stack(ItemId::Gold);
    // Gold stops at the limit, but the earnings count the whole prize: with a limit of 1000, a
    // stack of 950 and a prize of 100, the player has 1000 gold and 100 more earnings.
    gold.amount = std::min(player.world.master.Number("MAX_GOLD"), gold.amount + prize);
    player.TheOwner().earnings += prize;
    for (const PrizeItem& extra : player.world.master.prizeItems)
        if (extra.raceCardId == card.id && extra.order == order) player.Send(extra.itemId, 1, "レースの副賞です。");
}

// Call this for wins only, and after the record of the win was added, as the loop below has to
// find it.
void Honour(Player& player, const RaceCard& card, Racer& racer)
{
    Owner& owner = player.TheOwner();
    ++owner.wins;
    if (card.grade != Grade::G1) return;
    ++owner.topGradeWins;
    racer.hasWonG1 = true;

    // The set holds different cards, the number counts each victory. Two wins of card 420 and one
    // of 518 make 3 wins, enough for the hall of fame, but no triple crown.
    std::set<int> won;
    std::size_t wins = 0;
    for (const RaceRecord& record : player.records.All()) {
        const RaceCard* of = player.world.master.raceCards.Find(record.raceCardId);
        if (record.racerId != racer.id || record.order != 1 || !of || of->grade != Grade::G1) continue;
        won.insert(record.raceCardId);
        ++wins;
    }
    const auto hasAll = [&](const auto& cards) {
        return std::ranges::all_of(cards, [&](int id) { return won.contains(id); });
    };
    // A crown once won is kept. The female races make a triple crown only for a female; six crowns
    // need both sets.
    racer.hasTripleCrown |= hasAll(kTripleCrown) || (racer.sex == Sex::Female && hasAll(kFemaleTripleCrown));
    racer.hasSixCrowns |= hasAll(kTripleCrown) && hasAll(kFemaleTripleCrown);
    // The flag makes the owner's count rise once per slug, however many G1 wins follow.
    if (wins < kHallOfFameWins || racer.isInHallOfFame) return;
    racer.isInHallOfFame = true;
    ++owner.hallOfFame;
}
}

bool Racing::IsTooOldForDebut(const Racer& racer, int now)
{
    return Rules::IsTooOldForDebut(racer.racerClass, racer.AgeIn(now));
}

// Looser than CheckEntry: it does not ask whether the slug has raced already, is exhausted or fits
// a certain card.
bool Racing::MayRace(const Racer& racer, int now)
{
    return IsRunning(racer.racerClass) && now >= racer.returnMonth && racer.AgeIn(now) >= EnableRaceAgeMonth &&
           !IsTooOldForDebut(racer, now);
}

int Racing::Fame(Player& player)
{
    constexpr int kMonths = 120;
    const int now = player.TheOwner().month;
    // In month 200, wins from month 81 on count. A record whose card is not in the master data is
    // passed over.
    return static_cast<int>(std::ranges::count_if(player.records.All(), [&](const RaceRecord& record) {
        const RaceCard* card = player.world.master.raceCards.Find(record.raceCardId);
        return record.order == 1 && record.month > now - kMonths && card && card->grade != Grade::None;
    }));
}

void Racing::Enter(Player& player, int racerId, int raceCardId, int jockeyId)
{
    const Owner& owner = player.TheOwner();
    const Racer& racer = player.RacerOf(racerId);
    const RaceCard& card = player.world.master.raceCards.Get(raceCardId, Why::NoRaceCard);
    // The check comes before the payment, so a refused entry costs no ticket.
    CheckEntry(player, card, racer);
    PayJockey(player, jockeyId);

    // DrawSkills also fills the awakenings, which the test for quick run below reads, so it has to
    // run before that.
    Entrant own = Runners::Enter(racer, jockeyId, racer.AgeIn(owner.month) / kYear, DrawSkills(player, racerId));
    if (player.records.All().empty()) own.isLateStart = false;  // no late start in the farm's first race
    if (player.awakenings.FindWhere([](const Skill& skill) { return skill.skillId == SkillIdQuickRun; }))
        own.isQuickRun = true;  // takes effect at once
    const Weather weather = player.WeatherAt(card.racecourseId);
    auto field = Runners::Make({player.world, card, weather.going, Fame(player), OpennessOf(player, card, racer)}, own,
                             Rivals::WhoMayReturn(player, card));
    // The held text and the popularity are both taken from the field after this step, so they
    // describe the same runners.
    Rivals::Introduce(player, card, field);
    player.heldRace.Add({
        .id = Player::kOnly,
        .text = Runners::HeldRace(field, raceCardId, weather.going, weather.weather),
    });
    CountRide(player, racerId, jockeyId);

    // Finish compares the slug and the card with these, and copies the jockey and the popularity
    // into the record. The record's id stays 0 until then.
    Diary& diary = player.TheDiary();
    diary.heldRacerId = racerId;
    diary.heldCardId = raceCardId;
    diary.heldJockeyId = jockeyId;
    diary.heldPopularity = Runners::Popularity(field);
    diary.heldRecordId = 0;
}

RaceRecord& Racing::Finish(Player& player, const Result& result)
{
    const int now = player.TheOwner().month;
    Diary& diary = player.TheDiary();
    Racer& racer = player.RacerOf(result.racerId);
    const RaceCard& card = player.world.master.raceCards.Get(result.raceCardId, Why::NoRaceCard);
    // The result must be for the slug and the card of the last entry. Both checks come before the
    // first change, so a refused result pays nothing and leaves no record.
    if (diary.heldRacerId != racer.id || diary.heldCardId != card.id) throw Refusal(Why::WrongState);
    if (result.order < 1 || result.order > static_cast<int>(Runners::kSize)) throw Refusal(Why::BadParameter);

    const Weather weather = player.WeatherAt(card.racecourseId);
    // Added before the class changes below, so it keeps the class in which the slug ran.
    RaceRecord& record = player.records.Add({
        .racerId = racer.id,
        .month = now,
        .ageInMonths = racer.AgeIn(now),
        .racerName = racer.name,
        .racerClass = racer.racerClass,
        .raceCardId = card.id,
        .jockeyId = diary.heldJockeyId,
        .weather = weather.weather,
        .going = weather.going,
        .strategy = result.strategy,
        .popularity = diary.heldPopularity,
        .order = result.order,
        .time = result.time,
        .margin = result.margin,
    });
    player.savedResult.Add({.id = Player::kOnly, .text = result.rows});
    player.runCards.Add({.raceCardId = card.id});
    diary.heldRecordId = record.id;

    PayPrize(player, card, result.order);
    Care::Race(player.world.balance, racer);
    // Another racer has won, and only the list of finishers tells which.
    if (result.order > 1) Rivals::Promote(player, WinnerOf(result.rows));
    // Has to be kept before the next line overwrites it.
    racer.previousClass = racer.racerClass;
    racer.racerClass = ClassAfter(racer.racerClass, result.order == 1);
    if (result.order == 1) Honour(player, card, racer);
    return record;
}
}
