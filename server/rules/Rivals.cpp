#include "Rivals.h"

#include <algorithm>

#include "../Dice.h"
#include "Slugs.h"

namespace server {
namespace {
bool IsPlayers(Player& player, const std::string& name)
{
    return player.racers.FindWhere([&](const Racer& racer) { return racer.name == name; });
}

bool IsTaken(Player& player, const std::string& name)
{
    return IsPlayers(player, name) || player.rivals.FindWhere([&](const Rival& rival) { return rival.name == name; });
}

// Whether a rival has retired: at the age of four without a win, else of seven. Also true if the player has given its
// name to another slug.
bool HasLeft(Player& player, const Rival& rival)
{
    constexpr int kLastWithoutWin = 3, kLast = 6;
    const int years = rival.AgeIn(player.TheOwner().month) / kYear;
    return years > (rival.racerClass > RacerClass::NO_VICTORY ? kLast : kLastWithoutWin) ||
           !player.world.master.racers.Find(rival.baseRacer) || IsPlayers(player, rival.name);
}

// Whether a rival can be deleted. Famous slugs of the master data are kept for twenty years, so that their names do not
// return earlier.
bool IsForgotten(Player& player, const Rival& rival)
{
    constexpr int kGeneration = 240;  // months
    const BaseRacer* const base = player.world.master.racers.Find(rival.baseRacer);
    const bool isGreat = base && base->racerClass > RacerClass::NO_VICTORY && base->name == rival.name;
    return HasLeft(player, rival) && !(isGreat && rival.AgeIn(player.TheOwner().month) < kGeneration);
}

// Six months after its best month it is at its lowest.
int FormOf(const Rival& rival, int now)
{
    const int months = std::abs(now - rival.bestMonth) % kYear;
    return Runners::kBestRivalForm - std::min(months, kYear - months);
}

// An unused name of two parts, like those that the game proposes for foals.
std::string DrawName(Player& player)
{
    const Master& master = player.world.master;
    std::string name;
    do name = Dice::Pick(master.nameParts).name + Dice::Pick(master.nameParts).name;
    while (IsTaken(player, name) || Slugs::IsForbidden(master, name) ||
           std::ranges::count(master.racers, name, &BaseRacer::name) > 0);
    return name;
}

// Takes each feature from some base racer of the class.
Looks DrawLooks(const Master& master, RacerClass racerClass)
{
    std::vector<Looks> models;
    for (const BaseRacer& racer : master.racers)
        if (racer.racerClass == racerClass) models.push_back(racer.looks);
    const auto draw = [&](int Looks::*feature) { return Dice::Pick(models).*feature; };
    return {draw(&Looks::eye),    draw(&Looks::eyebrow), draw(&Looks::nose),   draw(&Looks::mouth),
            draw(&Looks::color1), draw(&Looks::color2),  draw(&Looks::pattern)};
}
}

std::vector<KnownRival> Rivals::WhoMayReturn(Player& player, const RaceCard& card)
{
    player.rivals.RemoveWhere([&](const Rival& rival) { return IsForgotten(player, rival); });
    std::vector<KnownRival> known;
    if (card.IsDebut()) return known;
    const int now = player.TheOwner().month;
    const AgeCondition& ages = player.world.master.ageConditions.Get(card.ageConditionId);
    for (const Rival& rival : player.rivals.All()) {
        const int age = rival.AgeIn(now);
        if (age < ages.from || age > ages.to || rival.lastRace == now || HasLeft(player, rival)) continue;
        if (rival.racerClass != card.LateClass()) continue;  // after moving up, it meets others
        BaseRacer racer = player.world.master.racers.Get(rival.baseRacer);
        racer.id = rival.id;
        racer.name = rival.name;
        racer.looks = rival.looks;
        racer.racerClass = rival.racerClass;
        racer.age = age / kYear;
        known.push_back({std::move(racer), rival.talent, FormOf(rival, now)});
    }
    return known;
}

void Rivals::Introduce(Player& player, const RaceCard& card, std::vector<Entrant>& field)
{
    const int now = player.TheOwner().month;
    for (Entrant& entrant : field) {
        if (Rival* const known = player.rivals.Find(entrant.racerId)) known->lastRace = now;
        const BaseRacer* const base = player.world.master.racers.Find(entrant.racerId);
        if (!base) continue;  // the player's slug, or a known rival
        // Winners of the master data are older than the farm, and keep their names. In its first year, all rivals do.
        const bool wasThere = base->racerClass > RacerClass::NO_VICTORY || now < kYear;
        if (!wasThere || IsTaken(player, base->name)) {
            entrant.name = DrawName(player);
            entrant.looks = DrawLooks(player.world.master, base->racerClass);
        }
        entrant.racerId = player.rivals.Add({
            .baseRacer = base->id,
            .name = entrant.name,
            .looks = entrant.looks,
            .birthMonth = now - Slugs::UsualAge({.age = entrant.age}, now),
            .bestMonth = now + Runners::kBestRivalForm - entrant.condition,
            .lastRace = now,
            .talent = entrant.talent,
            .racerClass = std::max(card.LateClass(), RacerClass::NO_VICTORY),
        }).id;
    }
}

void Rivals::KeepNamesApart(Player& player, std::vector<Entrant>& field)
{
    for (Entrant& entrant : field)
        if (IsTaken(player, entrant.name)) entrant.name = DrawName(player);
}

void Rivals::Promote(Player& player, int racerId)
{
    Rival* const rival = player.rivals.Find(racerId);
    if (!rival) return;
    ++rival->wins;
    if (rival->racerClass < RacerClass::HIGHEST_CLASS)
        rival->racerClass = static_cast<RacerClass>(static_cast<int>(rival->racerClass) + 1);
}

std::vector<std::string> Rivals::WhoHaveCaughtUp(Player& player)
{
    std::vector<std::string> names;
    for (const Rival& rival : player.rivals.All()) {
        const bool isInTheirClass =
            player.racers.FindWhere([&](const Racer& racer) { return racer.racerClass == rival.racerClass; });
        if (rival.wins > 0 && isInTheirClass && !HasLeft(player, rival)) names.push_back(rival.name);
    }
    return names;
}
}
