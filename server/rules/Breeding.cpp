/*
 * Breeds slugs, from the choice of a pair to the birth, and restores the energy of sires.
 * Foresee() gives the adviser's verdict on a pair; Recommend() asks it about each sire of the
 * player, and Mate() asks it again before anything is paid. Mate() then draws the foal, stores it
 * as a fetus and notes the pregnancy. Once IsDue() holds, GiveBirth() can turn the fetus into a
 * child. RecoverEnergy() stands apart: it uses up other sires to refill one.
 */
#include "Breeding.h"

#include <algorithm>
#include <set>
#include <utility>

#include "../Dice.h"
#include "Slugs.h"
#include "shared/Breeding.h"

namespace server {
namespace {
// Ages are in months here.
constexpr int kYoungest = GameConstants::Value::MinBroodmarePregnancyAvailableAge * kYear;  // a broodmare's age
// The last year counts in full, up to the month before the next birthday.
constexpr int kOldest = GameConstants::Value::MaxBroodmarePregnancyAvailableAge * kYear + kYear - 1;

// Ids of the adviser's messages. kTooClose and kImpossible rule the pair out; to the others, HowFar() adds a digit.
constexpr const char *kPerfect = "04020101", *kGood = "04020102", *kFair = "04020103", *kRisky = "04020104",
                     *kTooClose = "04020105", *kImpossible = "04020120";

// What a drug does to the sex of the foal. The default, 0 percent, stands for no drug.
struct Drug {
    Sex sex = Sex::None;
    int percent = 0;

    void Describe(Columns& column)
    {
        column("sex", sex);
        column("percent", percent);
    }
};

bool IsPregnant(Player& player, int broodmareId)
{
    const int now = player.TheOwner().month;
    return player.pregnancies.FindWhere([&](const Pregnancy& pregnancy) {
        // A pregnancy noted in month 40 counts up to the month before 40 + kMonthsToBirth, which
        // is the foal's birth month. Older rows may therefore stay in the table.
        return pregnancy.broodmareId == broodmareId && now - pregnancy.month < Breeding::kMonthsToBirth;
    });
}

// The first condition that fails decides which reason the player gets, so the order of the tests
// matters.
void CheckPair(Player& player, const Racer& sire, const Racer& broodmare)
{
    const int now = player.TheOwner().month, age = broodmare.AgeIn(now);
    if (!IsSire(sire.racerClass)) throw Refusal(Why::NoSire);
    if (!IsBroodmare(broodmare.racerClass)) throw Refusal(Why::NoBroodmare);
    if (now % kYear != Breeding::kMatingMonth) throw Refusal(Why::CannotBreed);
    if (age < kYoungest || age > kOldest) throw Refusal(Why::WrongAge);
    if (IsPregnant(player, broodmare.id)) throw Refusal(Why::IsPregnant);
    if (sire.energy < player.world.balance.matingEnergy) throw Refusal(Why::SireIsTired);
}

Drug UseDrug(Player& player, int itemId)
{
    const MasterItem& item = player.world.master.items.Get(itemId, Why::NoSuchDrug);
    if (item.drugEffect.empty()) throw Refusal(Why::NoSuchDrug);
    Drug drug;
    RowText::Read(item.drugEffect, drug);
    // Paid last, so that an item refused above costs nothing.
    player.PayForItem(itemId);
    return drug;
}

// The longest race that a foal will like, as the adviser puts it: 1 for 1,200 metres, and one more for each 400.
std::string HowFar(const Master& master, const Racer& sire, const Racer& broodmare)
{
    constexpr int kBelowFirst = 800, kStep = 400, kMost = 4;
    const int longest = (Slugs::LongestRace(master, sire.distance, sire.flexibility) +
                         Slugs::LongestRace(master, broodmare.distance, broodmare.flexibility)) / 2;
    // Parents with 1,800 and 2,400 metres give a mean of 2,100, and (2100 - 800) / 400 is 3. Means
    // below 1,200 still give 1, and those above 2,400 stay at 4.
    return std::to_string(std::clamp((longest - kBelowFirst) / kStep, 1, kMost));
}

// Looks come from one parent or the other, abilities from the mean of both, with a random change.
Racer MakeFoal(const Balance& balance, const Racer& sire, const Racer& broodmare)
{
    // Each call tosses its own coin, so a foal can have its eyes from one parent and its nose from
    // the other.
    const auto either = [&](int Racer::*field) { return Dice::Percent(50) ? sire.*field : broodmare.*field; };
    const auto feature = [&](int Looks::*part) { return (Dice::Percent(50) ? sire : broodmare).looks.*part; };
    const auto talent = [&](int Racer::*limit) {
        constexpr int kMost = 255, kNear = 100;  // near kMost, steps become smaller
        const int middle = (sire.*limit + broodmare.*limit) / 2;
        // The first roll goes either way and the second only upwards, so with any luck in the
        // balance foals are on average a little better than the mean of their parents.
        const int step = Dice::Roll(-balance.foalSpread, balance.foalSpread) + Dice::Roll(0, balance.foalLuck);
        // A step of 10 counts in full from a mean of 120, which gives 130. From 200 only 55 points
        // remain, so the step shrinks to 10 * 55 / 100 = 5, which gives 205. At 255 nothing moves,
        // up or down.
        return std::clamp(middle + step * std::min(kMost - middle, kNear) / kNear, 10, kMost);
    };
    // One parent's value, give or take 1, kept within 0 to 15.
    const auto trait = [&](int Racer::*field) { return std::clamp(either(field) + Dice::Roll(-1, 1), 0, 15); };

    // The rolls below come one after another from the same dice. With a DiceSeed in the settings,
    // adding or moving one changes the foals that a seed gives.
    Racer foal;
    foal.racerClass = foal.previousClass = RacerClass::FETUS;
    foal.speedLimit = talent(&Racer::speedLimit);
    foal.staminaLimit = talent(&Racer::staminaLimit);
    foal.accelerationLimit = talent(&Racer::accelerationLimit);
    foal.spiritLimit = talent(&Racer::spiritLimit);
    foal.hometown = either(&Racer::hometown);
    foal.idealWeight = foal.weight = std::clamp((sire.idealWeight + broodmare.idealWeight) / 2 + Dice::Roll(-20, 20),
                                                380, 520);
    foal.condition = Dice::Roll(1, 20);
    foal.growthSpeed = either(&Racer::growthSpeed);
    foal.constitution = either(&Racer::constitution);
    // The roll of 0 or 1 before halving rounds an odd sum up or down with equal chance: 3 and 4
    // give 3 or 4. An even sum is not affected.
    foal.distance = std::clamp((sire.distance + broodmare.distance + Dice::Roll(0, 1)) / 2 + Dice::Roll(-1, 1), 1, 8);
    foal.flexibility = either(&Racer::flexibility);
    foal.instability = trait(&Racer::instability);
    foal.power = trait(&Racer::power);
    foal.dexterity = trait(&Racer::dexterity);
    foal.temper = trait(&Racer::temper);
    foal.looks.eye = feature(&Looks::eye);
    foal.looks.eyebrow = feature(&Looks::eyebrow);
    foal.looks.nose = feature(&Looks::nose);
    foal.looks.mouth = feature(&Looks::mouth);
    foal.looks.pattern = feature(&Looks::pattern);
    // One colour from each parent, so the foal always has a paint of both.
    foal.looks.color1 = Dice::Percent(50) ? sire.looks.color1 : sire.looks.color2;
    foal.looks.color2 = Dice::Percent(50) ? broodmare.looks.color1 : broodmare.looks.color2;
    foal.sireId = sire.id;
    foal.broodmareId = foal.parentSource = broodmare.id;
    foal.sireName = sire.name;
    foal.broodmareName = broodmare.name;
    foal.name = broodmare.name + "の子";
    return foal;
}

// A factor from inbreeding raises one limit, and makes the foal less stable.
void Sharpen(int factor, int points, Racer& foal)
{
    int* const limits[] = {&foal.speedLimit, &foal.staminaLimit, &foal.accelerationLimit, &foal.spiritLimit};
    // Factors 1 to 4 stand for the limits in the order above, and then it starts again: 5 is
    // speed, 10 is stamina. A factor of 0 must not get here; FactorsOf() leaves it out.
    int& limit = *limits[(factor - 1) % 4];
    limit = std::min(255, limit + points);
    foal.instability = std::min(15, foal.instability + 1);
}

Sex DrawSex(const Drug& drug)
{
    const Sex sex = Dice::Percent(50) ? Sex::Male : Sex::Female;
    // The coin already gives the wanted sex half of the time, so only the other half needs
    // turning. For 80 percent, 80 * 2 - 100 = 60 percent of that half is turned: 50 + 30 = 80.
    const bool isTurned = drug.percent > 0 && sex != drug.sex && Dice::Percent(drug.percent * 2 - 100);
    return isTurned ? drug.sex : sex;
}

std::vector<int> InheritSkills(Player& player, const Racer& fetus)
{
    constexpr std::size_t kMost = 3;
    // A set, so a skill that both parents have gets two chances but is inherited once.
    std::set<int> skills;
    for (const Skill& skill : player.skills.All()) {
        const bool isOfParent = skill.racerId == fetus.sireId || skill.racerId == fetus.broodmareId;
        // Unlike in a battle, it does not matter whether the parent's skill is active.
        if (isOfParent && Dice::Percent(player.world.balance.skillPercent)) skills.insert(skill.skillId);
    }
    while (skills.size() > kMost) skills.erase(Dice::Pick(skills));
    return {skills.begin(), skills.end()};
}

// Needs the fetus as stored, for its id. Names and looks are copied into the row, and the month is
// what IsPregnant() counts from.
void NotePregnancy(Player& player, const Racer& fetus, const Racer& broodmare)
{
    player.pregnancies.Add({
        .fetusId = fetus.id,
        .name = fetus.name,
        .sex = fetus.sex,
        .hometown = fetus.hometown,
        .rarity = fetus.rarity,
        .looks = fetus.looks,
        .sireId = fetus.sireId,
        .broodmareId = broodmare.id,
        .broodmareSireId = broodmare.sireId,
        .sireName = fetus.sireName,
        .broodmareName = broodmare.name,
        .broodmareSireName = broodmare.sireName,
        .month = player.TheOwner().month,
    });
}
}

Breeding::Forecast Breeding::Foresee(Player& player, const Racer& sire, const Racer& broodmare)
{
    // The pedigree that the foal would have; Mate() stores this same one with the fetus.
    const Pedigree pedigree = Bloodline::Join(Slugs::AsParent(player, sire), Slugs::AsParent(player, broodmare));
    const auto common = static_cast<int>(Bloodline::CommonAncestors(pedigree).size());
    const int age = broodmare.AgeIn(player.TheOwner().month);
    // These two verdicts are returned without a digit, so callers can compare them with ==. The
    // others need starts_with().
    if (age < kYoungest || age > kOldest || IsPregnant(player, broodmare.id)) return {kImpossible, pedigree};
    if (common > player.world.balance.mostCommonAncestors) return {kTooClose, pedigree};

    constexpr int kMuchBetter = 40;
    const int lead = sire.AverageLimit() - broodmare.AverageLimit();
    // Any shared ancestor makes the pair risky, however good the sire is. Otherwise the sire's
    // lead in average limit decides: 40 or more is perfect, 0 to 39 good, and below 0 fair.
    const char* const verdict = common > 0 ? kRisky : lead >= kMuchBetter ? kPerfect : lead >= 0 ? kGood : kFair;
    return {verdict + HowFar(player.world.master, sire, broodmare), pedigree};
}

Racer& Breeding::Recommend(Player& player, const Racer& broodmare)
{
    Racer* best = nullptr;
    std::pair<bool, int> most;  // a related sire is proposed only if there is no other
    Why whyNone = Why::TooCloselyRelated;
    for (Racer& sire : player.racers.All()) {
        if (!IsSire(sire.racerClass)) continue;
        const std::string verdict = Foresee(player, sire, broodmare).messageId;
        if (verdict == kTooClose) continue;
        // Tested after kinship, so a tired sire changes the reason only if it would otherwise have
        // been accepted.
        if (sire.energy < player.world.balance.matingEnergy) {
            whyNone = Why::SireIsTired;
            continue;
        }
        // Pairs compare the flag first: an unrelated sire with an average of 90 beats a related
        // one with 200. Between equals, the first one found stays.
        const std::pair worth(!verdict.starts_with(kRisky), sire.AverageLimit());
        if (best && worth <= most) continue;
        best = &sire;
        most = worth;
    }
    if (!best) throw Refusal(whyNone);
    return *best;
}

Racer& Breeding::Mate(Player& player, int sireId, int broodmareId, int drugId)
{
    Racer& sire = player.racers.Get(sireId, Why::NoSire);
    const Racer& broodmare = player.racers.Get(broodmareId, Why::NoBroodmare);
    CheckPair(player, sire, broodmare);
    const auto [messageId, pedigree] = Foresee(player, sire, broodmare);
    // Checked before UseDrug(), so that a refused pair does not cost the player the drug.
    if (messageId == kTooClose) throw Refusal(Why::TooCloselyRelated);
    const Drug drug = drugId == 0 ? Drug{} : UseDrug(player, drugId);

    Racer foal = MakeFoal(player.world.balance, sire, broodmare);
    const auto factors = Bloodline::FactorsOf(pedigree, Bloodline::CommonAncestors(pedigree));
    // Must come before the rarity is worked out, which is judged on the foal with its factors
    // applied.
    for (const int factor : factors) Sharpen(factor, player.world.balance.factorPoints, foal);
    foal.sex = DrawSex(drug);
    foal.rarity = Slugs::RarityOf(foal);
    foal.birthMonth = player.TheOwner().month + kMonthsToBirth;

    // The parents are still used through their references after this, so Add() must not move the
    // racers already stored.
    Racer& fetus = player.racers.Add(std::move(foal));
    Slugs::Endow(player, fetus, InheritSkills(player, fetus), factors, pedigree);
    const bool isOwn = sire.racerClass == RacerClass::SIRE;
    if (!isOwn) sire.energy -= player.world.balance.matingEnergy;  // sires that the player has raised never lose energy
    NotePregnancy(player, fetus, broodmare);
    return fetus;
}

bool Breeding::IsDue(const Racer& racer, int now)
{
    // Also true after the birth month, so a birth that was not handled in time is still found.
    return racer.racerClass == RacerClass::FETUS && now >= racer.birthMonth;
}

// Does not check IsDue(); that is up to the caller.
void Breeding::GiveBirth(Player& player, Racer& fetus)
{
    fetus.racerClass = fetus.previousClass = RacerClass::CHILD;
    ++player.TheOwner().born;
}

void Breeding::RecoverEnergy(Player& player, Racer& sire, const std::vector<int>& materialIds)
{
    if (sire.racerClass != RacerClass::SALE_SIRE && sire.racerClass != RacerClass::SIRE)
        throw Refusal(Why::CannotRecoverEnergy);
    if (materialIds.empty()) throw Refusal(Why::NoMaterial);

    const auto& recoveries = player.world.master.energyRecoveries;
    // Summed in hundredths, so that rounding happens once at the end and not for each material.
    int hundredths = 0, gold = 0;
    // The set drops repeated ids: a sire that is listed twice is used up and counted once.
    for (const int id : std::set(materialIds.begin(), materialIds.end())) {
        if (id == sire.id) throw Refusal(Why::Itself);
        const Racer& material = player.RacerOf(id);
        if (!IsSire(material.racerClass)) throw Refusal(Why::NotThisSlug);
        const auto row = std::ranges::find_if(recoveries, [&](const EnergyRecovery& recovery) {
            return recovery.sireRarity == sire.rarity && recovery.materialRarity == material.rarity;
        });
        if (row == recoveries.end()) throw Refusal(Why::CannotRecoverEnergy);
        // A material too tired to mate still counts as one mating, for energy and for price.
        const int matings = std::max(1, Rules::MatingsOf(material.energy));
        hundredths += Rules::EnergyX100(row->energy, material.hometown == sire.hometown) * matings;
        gold += row->gold * matings;
        player.Leave(id);
    }
    player.Pay(Currency::Gold, gold);
    // Adding 50 rounds to the nearest point: 1,249 hundredths give 12, and 1,250 give 13. What
    // goes beyond MaxEnergy is lost.
    sire.energy = std::min(GameConstants::Value::MaxEnergy, sire.energy + (hundredths + 50) / 100);
}
}
