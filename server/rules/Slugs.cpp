/*
 * Creates the player's slugs from the master data, and answers questions about them: rarity, usual
 * age, longest race, pedigree, price, and whether a name is allowed. A slug is spread over several
 * tables, for its own row, skills, factors and pedigree, which are tied together by its id. Take()
 * therefore stores the row first and then lets Endow() add the rest. Names and looks are copied,
 * so a slug does not depend on its parents still being there. Refused names and unknown slugs are
 * reported by throwing a Refusal.
 */
#include "Slugs.h"

#include <algorithm>
#include <boost/locale/encoding_utf.hpp>

#include "../Dice.h"
#include "shared/Breeding.h"
#include "shared/Prices.h"
#include "shared/Racing.h"

namespace server {
namespace {
constexpr int kRarities = 12;

// The long vowel mark lies outside the range from ァ to ヶ, so it is tested separately.
bool IsKatakana(char32_t letter) { return (letter >= U'ァ' && letter <= U'ヶ') || letter == U'ー'; }
// Covers ASCII and the block of half-width katakana with its punctuation.
bool IsHalfWidth(char32_t letter) { return letter <= 0x80 || (letter >= 0xff61 && letter <= 0xff9f); }

// Only the three classes of sires start with energy. Others, broodmares included, get 0.
int FirstEnergy(const Balance& balance, RacerClass racerClass)
{
    switch (racerClass) {
    case RacerClass::SALE_SIRE: return balance.saleSireEnergy;
    case RacerClass::RENTAL_SIRE: return balance.rentalSireEnergy;
    case RacerClass::SIRE: return balance.ownSireEnergy;
    default: return 0;
    }
}

// Builds the row without storing it. The birth month and `isNew` are left to Take(), which knows
// the player.
Racer FromStock(const World& world, const BaseRacer& from)
{
    const Master& master = world.master;
    const bool isGrown = IsSire(from.racerClass) || IsBroodmare(from.racerClass);
    const int percent = isGrown ? 100 : world.balance.firstGrowthPercent;
    // Parents come fully grown, others with a part of their limits: at 60 percent, a limit of 85
    // gives a start of 51. The limits themselves are copied in full.
    const auto start = [&](int limit) { return limit * percent / 100; };
    // Either may be null if the master data lack the parent. Its name then stays empty.
    const BaseRacer *sire = master.racers.Find(from.sireId), *broodmare = master.racers.Find(from.broodmareId);
    return {
        .name = from.name,
        .rarity = from.rarity,
        .hometown = from.hometown,
        .sex = from.sex,
        .racerClass = from.racerClass,
        .previousClass = from.racerClass,
        .idealWeight = from.weight,
        .weight = from.weight,
        .condition = Dice::Roll(5, 12),
        .energy = FirstEnergy(world.balance, from.racerClass),
        .growthSpeed = from.growthSpeed,
        .speed = start(from.speed),
        .stamina = start(from.stamina),
        .acceleration = start(from.acceleration),
        .spirit = start(from.spirit),
        .speedLimit = from.speed,
        .staminaLimit = from.stamina,
        .accelerationLimit = from.acceleration,
        .spiritLimit = from.spirit,
        .instability = from.instability,
        .power = from.power,
        .dexterity = from.dexterity,
        .temper = from.temper,
        .constitution = from.constitution,
        .distance = from.distance,
        .flexibility = from.flexibility,
        .baseRacer = from.id,
        .sireId = from.sireId,
        .broodmareId = from.broodmareId,
        .sireName = sire ? sire->name : "",
        .broodmareName = broodmare ? broodmare->name : "",
        .looks = from.looks,
    };
}
}

int Slugs::UsualAge(const BaseRacer& racer, int now)
{
    // A foal is always two years old, so that it is young enough for its debut.
    const int years = racer.racerClass == RacerClass::CHILD ? 2 : racer.age;
    // Adds the months since the last birthday. Adding `kYear` before the remainder keeps it from
    // going negative: if foals were born in month 3 and it is month 1, (1 - 3 + 12) % 12 gives 10,
    // so a slug of two years is 34 months old.
    return years * kYear + (now % kYear - GameConstants::Value::FoalBirthMonth + kYear) % kYear;
}

Racer& Slugs::Take(Player& player, const BaseRacer& from, int ageInMonths)
{
    Racer slug = FromStock(player.world, from);
    slug.birthMonth = player.TheOwner().month - ageInMonths;
    // Must be asked before the slug is added, or it would find itself and never be new.
    slug.isNew = !player.racers.FindWhere([&](const Racer& other) { return other.baseRacer == from.id; });
    // From here on, work with the stored row: Endow() needs its id, and the caller gets a
    // reference to it.
    Racer& racer = player.racers.Add(std::move(slug));

    std::vector<int> skills(from.skills.begin(), from.skills.end());
    // A 0 marks an empty place for a skill, and must not become a row.
    std::erase(skills, 0);
    Endow(player, racer, skills, Bloodline::FactorsOfBaseRacer(player.world.master, from.id),
          Bloodline::OfBaseRacer(player.world.master, from));
    return racer;
}

// Does not look for rows that are already there, so call it once for each slug, after the slug has
// been stored.
void Slugs::Endow(Player& player, const Racer& racer, const std::vector<int>& skills, const std::vector<int>& factors,
                  Pedigree pedigree)
{
    for (const int skill : skills) player.skills.Add({.racerId = racer.id, .skillId = skill});
    for (const int factor : factors)
        player.factors.Add({.racerId = racer.id, .factorId = factor});
    // The pedigree takes the id of its slug, which is why PedigreeOf() and AsParent() can find it
    // by that id. It is passed by value because it is changed here.
    pedigree.id = racer.id;
    player.pedigrees.Add(std::move(pedigree));
}

int Slugs::RarityOf(const Racer& racer)
{
    // Steps of 20 points: an average limit of 29 gives 1, 30 to 49 give 2, 50 gives 3, and from
    // 230 on it stays at 12.
    return racer.AverageLimit() < 30 ? 1 : std::min(kRarities, (racer.AverageLimit() - 30) / 20 + 2);
}

int Slugs::LongestRace(const Master& master, int distance, int flexibility)
{
    return Rules::LongestDistance(master.distances.Get(distance).from, flexibility);
}

// Finds a forbidden word anywhere in the name, also in the middle of a longer word.
bool Slugs::IsForbidden(const Master& master, const std::string& name)
{
    return std::ranges::any_of(master.forbiddenWords,
                               [&](const ForbiddenWord& forbidden) { return name.find(forbidden.word) != name.npos; });
}

void Slugs::CheckName(const Player& player, const std::string& name, std::size_t shortest, std::size_t longest,
                      bool mustBeKatakana)
{
    // Lengths count letters, not bytes: five katakana take 15 bytes in UTF-8.
    std::u32string letters = boost::locale::conv::utf_to_utf<char32_t>(name);
    constexpr char32_t kWideBlank = 0x3000;
    while (letters.starts_with(kWideBlank)) letters.erase(0, 1);
    while (letters.ends_with(kWideBlank)) letters.pop_back();
    if (letters.size() < shortest || letters.size() > longest) throw Refusal(Why::BadName);
    // Comes before the test for half-width letters, so a name in ASCII is refused as NotKatakana
    // where katakana are required, and as BadName elsewhere.
    if (mustBeKatakana && !std::ranges::all_of(letters, IsKatakana)) throw Refusal(Why::NotKatakana);
    if (std::ranges::any_of(letters, IsHalfWidth)) throw Refusal(Why::BadName);
    if (IsForbidden(player.world.master, name)) throw Refusal(Why::ForbiddenWord);
}

// A refusal leaves the slug unchanged, because both fields are set only after the last check.
void Slugs::Name(Player& player, Racer& racer, const std::string& name)
{
    using namespace GameConstants::Value;
    CheckName(player, name, MinSlugNameLength, MaxSlugNameLength, true);
    // The slug itself is left out, so that it may be given the name it already has.
    if (player.racers.FindWhere([&](const Racer& other) { return other.id != racer.id && other.name == name; }))
        throw Refusal(Why::BadName);
    racer.name = name;
    racer.isNamed = true;
}

// Returns a copy. If only the copy for battles is left, the pedigree is joined from two parents of
// whom nothing but the names is known.
Pedigree Slugs::PedigreeOf(Player& player, int racerId)
{
    if (const Pedigree* pedigree = player.pedigrees.Find(racerId)) return *pedigree;
    // Earlier versions deleted the pedigree when a slug left. Its copy for battles still has the parents' names.
    const BattleRacer* racer =
        player.battleRacers.FindWhere([&](const BattleRacer& row) { return row.racerId == racerId; });
    if (!racer) throw Refusal(Why::NoRacer);
    return Bloodline::Join({.name = racer->racer.sireName}, {.name = racer->racer.broodmareName});
}

// Collects what breeding needs to know of a slug. Without a stored pedigree, that part stays
// empty.
Bloodline::Parent Slugs::AsParent(Player& player, const Racer& racer)
{
    Bloodline::Parent parent{racer.name, racer.hometown, {}, {}};
    for (const InbreedFactor& factor : player.factors.All())
        if (factor.racerId == racer.id) parent.factors.push_back(factor.factorId);
    if (const Pedigree* pedigree = player.pedigrees.Find(racer.id)) parent.pedigree = *pedigree;
    return parent;
}

int Slugs::SellPrice(const Master& master, const Racer& racer, int now)
{
    const int years = racer.AgeIn(now) / kYear;
    // Ages from 2 to 9 have an entry of their own, so 5 reads BROODMARE_SELL_N_5_YEAR. Age 10 uses
    // the entry for other years, and younger or older slugs get 0 without a lookup.
    const int point = years < 2 || years > 10 ? 0
                      : years == 10 ? master.Number("BROODMARE_SELL_N_OTHER_YEAR")
                                    : master.Number("BROODMARE_SELL_N_" + std::to_string(years) + "_YEAR");
    // A rarity that is missing from the table counts as a sire price of 0.
    const auto sire = std::ranges::find(master.sirePrices, racer.rarity, &SirePrice::rarity);
    return Rules::SellPrice(
        {.racerClass = racer.racerClass,
         .sex = racer.sex,
         .limits = racer.SumOfLimits(),
         .matings = Rules::MatingsOf(racer.energy)},
        {.child = master.Number("CHILD_SELL_M"),
         .childPoint = master.Number("CHILD_SELL_N"),
         .broodmare = master.Number("BROODMARE_SELL_M"),
         .broodmarePoint = point,
         .sire = sire == master.sirePrices.end() ? 0 : sire->price});
}
}
