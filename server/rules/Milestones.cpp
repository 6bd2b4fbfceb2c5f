#include "Milestones.h"

#include <algorithm>
#include <set>

namespace {
struct Achievement {
    std::string_view of;
    std::int64_t number;
};

// What comes first is celebrated first.
std::vector<Achievement> Achievements(Player& player)
{
    constexpr int kRain = 3, kFirstMonth = 2, kSeason = 3;  // months
    std::set<int> winners, cups, places, distances;
    int gradedWins = 0, rainyWins = 0;
    for (const RaceRecord& record : player.records.All()) {
        const RaceCard* card = record.order == 1 ? player.master.raceCards.Find(record.raceCardId) : nullptr;
        if (!card) continue;
        winners.insert(record.racerId);
        const Racecourse& course = player.master.racecourses.Get(card->racecourseId);
        places.insert(course.placeId);
        distances.insert(course.distance);
        if (card->grade == Grade::G1) cups.insert(card->id);
        gradedWins += card->grade != Grade::None;
        rainyWins += record.weather == kRain;
    }

    int ownWinners = 0, ownChampions = 0;  // bred here, and still here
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
        {"years", owner.month / 12},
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
}

void Milestones::Celebrate(Player& player, const World& world)
{
    for (const auto& [of, number] : Achievements(player)) {
        const Milestone* reached = nullptr;
        for (const Milestone& milestone : world.milestones)
            if (milestone.of == of && milestone.number <= number) reached = &milestone;
        const bool isOfCalendar = of == "years" || of == "seasons";
        if (!reached || (isOfCalendar && reached->number < number)) continue;  // nobody writes of June in autumn

        Celebration* last = player.celebrations.FindWhere([&](const Celebration& row) { return row.of == of; });
        if (!last) last = &player.celebrations.Add({.of = reached->of});
        if (last->number >= reached->number) continue;
        last->number = reached->number;
        player.Send(reached->itemId, reached->amount, reached->letter);
        if (!isOfCalendar) return;
    }
}
