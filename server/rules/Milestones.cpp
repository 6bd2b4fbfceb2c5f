#include "Milestones.h"

#include <algorithm>
#include <set>

#include "Racing.h"
#include "Rivals.h"

namespace server {
using namespace GameConstants::Value;

namespace {
struct Achievement {
    std::string_view of;
    std::int64_t number;
    std::string slug = {};  // named in the letter
};

// In the order in which they are celebrated.
std::vector<Achievement> Achievements(Player& player)
{
    constexpr int kRain = 3, kFirstMonth = 2, kSeason = 3;  // months
    std::set<int> winners, cups, places, distances;
    int gradedWins = 0, rainyWins = 0;
    for (const RaceRecord& record : player.records.All()) {
        const RaceCard* card = record.order == 1 ? player.world.master.raceCards.Find(record.raceCardId) : nullptr;
        if (!card) continue;
        winners.insert(record.racerId);
        const Racecourse& course = player.world.master.racecourses.Get(card->racecourseId);
        places.insert(course.placeId);
        distances.insert(course.distance);
        if (card->grade == Grade::G1) cups.insert(card->id);
        gradedWins += card->grade != Grade::None;
        rainyWins += record.weather == kRain;
    }

    int ownWinners = 0, ownChampions = 0;  // bred on the farm, and still there
    for (const Racer& racer : player.racers.All()) {
        if (racer.baseRacer > 0) continue;
        ownWinners += winners.contains(racer.id);
        ownChampions += racer.hasWonG1;
    }

    int generations = 0;
    for (const Pedigree& pedigree : player.pedigrees.All()) {
        const Racer* racer = player.racers.Find(pedigree.id);
        if (racer && racer->racerClass != RacerClass::FETUS) generations = std::max(generations, pedigree.generation);
    }
    const auto friends = std::ranges::count(player.friends.All(), FriendStatus::FRIENDS, &FriendLink::status);

    const Owner& owner = player.TheOwner();
    return {
        {"years", owner.month / kYear},
        {"seasons", (owner.month - kFirstMonth) / kSeason},
        {"hallOfFame", owner.hallOfFame},
        {"ownChampions", ownChampions},
        {"cups", std::ssize(cups)},
        {"generations", generations},
        {"topGradeWins", owner.topGradeWins},
        {"gradedWins", gradedWins},
        {"ownWinners", ownWinners},
        {"places", std::ssize(places)},
        {"distances", std::ssize(distances)},
        {"rainyWins", rainyWins},
        {"wins", owner.wins},
        {"grown", owner.grown},
        {"races", std::ranges::distance(player.records.All())},
        {"trainings", owner.trainings},
        {"friends", friends},
        {"earnings", owner.earnings},
    };
}

Celebration* LastOf(Player& player, std::string_view of)
{
    return player.celebrations.FindWhere([&](const Celebration& row) { return row.of == of; });
}

// For news that can repeat: each time, the next letter of this kind.
Achievement Next(Player& player, std::string_view of, const std::string& slug)
{
    const Celebration* last = LastOf(player, of);
    return {of, last ? last->number + 1 : 1, slug};
}

// The name of the broodmare that gives birth next month. Empty if there is none.
std::string Expecting(Player& player)
{
    const Racer* foal = player.racers.FindWhere([](const Racer& racer) { return racer.racerClass == RacerClass::FETUS; });
    const Racer* mother = foal ? player.racers.Find(foal->broodmareId) : nullptr;
    return mother && player.TheOwner().month % kYear == FoalBirthMonth - 1 ? mother->name : "";
}

bool IsTold(Player& player, std::string_view of, const std::string& slug)
{
    const Celebration* last = LastOf(player, of);
    return last && std::ranges::find(last->slugs, slug) != last->slugs.end();
}

// A rival that no letter has named yet.
Achievement OldRival(Player& player)
{
    for (const std::string& rival : Rivals::WhoHaveCaughtUp(player))
        if (!IsTold(player, "oldRival", rival)) return Next(player, "oldRival", rival);
    return {"oldRival", 0};
}

// A slug, also a foal, that has no win yet and only four months left to get one.
Achievement LastChance(Player& player)
{
    constexpr int kMonthsLeft = 4;
    const int now = player.TheOwner().month;
    const Racer* racer = player.racers.FindWhere([&](const Racer& each) {
        const bool isRaised = IsFoal(each.racerClass) || IsRunning(each.racerClass);
        return isRaised && !Racing::IsTooOldForDebut(each, now) &&
               Racing::IsTooOldForDebut(each, now + kMonthsLeft) && !IsTold(player, "lastChance", each.name);
    });
    return racer ? Next(player, "lastChance", racer->name) : Achievement{"lastChance", 0};
}

// The name of a slug that came in second last month, and can still move up a class. Empty if there is none.
std::string Second(Player& player)
{
    const int now = player.TheOwner().month;
    std::string second;
    for (const RaceRecord& record : player.records.All()) {
        const Racer* racer = player.racers.Find(record.racerId);
        if (record.order == 2 && record.month == now - 1 && racer && IsRunning(racer->racerClass) &&
            racer->racerClass < RacerClass::HIGHEST_CLASS && !Racing::IsTooOldForDebut(*racer, now))
            second = racer->name;
    }
    return second;
}

// The age of the eldest slug that was bred on the farm and is still too young to race.
Achievement Foal(Player& player)
{
    const int now = player.TheOwner().month;
    const Racer* eldest = player.racers.FindWhere([=](const Racer& racer) {
        const bool isRaised = IsFoal(racer.racerClass) || IsRunning(racer.racerClass);
        return isRaised && racer.baseRacer == 0 && racer.isNamed && racer.AgeIn(now) < EnableRaceAgeMonth;
    });
    if (!eldest) return {"foalMonths", 0};
    return {"foalMonths", eldest->AgeIn(now), eldest->name};
}

// Letters for these are sent in their month, in addition to others.
bool IsOfCalendar(const Achievement& achievement) { return achievement.of == "years" || achievement.of == "seasons"; }

// Sends a letter if a new milestone was reached. Returns whether it did.
bool Write(Player& player, const Achievement& achievement)
{
    const auto& [of, number, slug] = achievement;
    const Milestone* reached = nullptr;
    for (const Milestone& milestone : player.world.milestones)
        if (milestone.of == of && milestone.number <= number) reached = &milestone;
    if (!reached) return false;
    if (IsOfCalendar(achievement) && reached->number < number) return false;  // its month is over

    Celebration* last = LastOf(player, of);
    if (!last) last = &player.celebrations.Add({.of = reached->of});
    if (last->number >= reached->number) return false;
    last->number = reached->number;
    if (!slug.empty()) last->slugs.push_back(slug);

    constexpr std::string_view kName = "{0}";
    std::string letter = reached->letter;
    if (const auto place = letter.find(kName); place != letter.npos) letter.replace(place, kName.size(), slug);
    player.Send(reached->itemId, reached->amount, letter);
    return true;
}
}

void Milestones::Celebrate(Player& player)
{
    Write(player, LastChance(player));  // it cannot wait for a quiet month
    const int month = player.TheOwner().month % kYear;
    bool isQuiet = month != FoalBirthMonth && month != PregnancyAvailableMonth;
    for (const Achievement& achievement : Achievements(player)) {
        if (!Write(player, achievement)) continue;
        if (!IsOfCalendar(achievement)) return;
        isQuiet = false;
    }
    if (!isQuiet) return;
    for (const Achievement& news : {Next(player, "expecting", Expecting(player)), OldRival(player),
                                    Next(player, "second", Second(player)), Foal(player)})
        if (!news.slug.empty() && Write(player, news)) return;
}
}
