/*
 * Puts together the field of a race and works out its odds. Make() picks rivals from the master
 * data and the known rivals, sets their level by class or grade and by fame, mixes in the player's
 * entrant, and adjusts the abilities of the whole field to distance, ground and turns.
 * Entrant::Strength() turns the result into one number, on which both the evening out and the odds
 * rest. The order matters: misfits must be known before a strength is taken, odds come before
 * Strengthen(), and the sort into gates follows the last use of the player's position.
 */
#include "Runners.h"

#include <algorithm>
#include <cmath>
#include <tuple>

#include "../Dice.h"
#include "Slugs.h"
#include "shared/Racing.h"

namespace server {
namespace {
constexpr int kLateStartPercent = 6, kSleepyheadPercent = 16, kSpecialRunPercent = 20;
// Part of the stakes that the odds do not pay back. With four equal slugs, fair odds would be 4.0,
// and SetOdds() gives 3.2.
constexpr double kHouseShare = 0.2;

// Draws the flags on which three skills depend, in place of conditions. Another skill makes a late start more likely.
void DrawMarks(Entrant& entrant)
{
    using namespace GameConstants::Value;
    const auto has = [&](int skill) { return std::ranges::find(entrant.skills, skill) != entrant.skills.end(); };
    // Without the skill, no dice are rolled and the flag stays false.
    const auto strikes = [&](int skill) { return has(skill) && Dice::Percent(kSpecialRunPercent); };
    entrant.isRocketStart = strikes(SkillIdFastStart);
    entrant.isQuickRun = strikes(SkillIdQuickRun);
    entrant.isExplosiveRun = strikes(SkillIdExplosiveRun);
    const int latePercent = has(SkillIdSleepyhead) ? kSleepyheadPercent : kLateStartPercent;
    // A rocket start rules out a late one, so it has to be drawn first.
    entrant.isLateStart = !entrant.isRocketStart && Dice::Percent(latePercent);
}

// The advantage of running in front, in points of each ability.
int WorthOf(int strategy) { return strategy == 1 || strategy == 2 ? 4 : 0; }

// The level around which MakeRivals() builds the field. Races without a grade go by class, the
// others by grade, first prize and age condition.
int RivalStrength(const Balance& balance, const RaceCard& card, int fame)
{
    // A famous farm meets better rivals, so that breeding better slugs always pays.
    const int byFame = std::clamp((fame - balance.firstFame) * balance.famePercent / 100, 0, balance.mostFame);
    if (card.grade == Grade::None) {
        constexpr int kWholeFame = 5;  // the class in which fame counts as much as in graded races
        // Fame counts more in higher classes: if `byFame` is 10, it adds 6 points at level 3, and
        // all 10 at level 5.
        const int level = static_cast<int>(card.LateClass());
        return balance.rivalStrengthByClass.at(static_cast<std::size_t>(level)) + byFame * level / kWholeFame;
    }

    constexpr int kUsualPrize = 12'000, kPrizeStep = 10'000;
    // Prizes up to the usual one add nothing. With a `strengthByPrize` of 2, a first prize of
    // 32,000 adds 2 * 20,000 / 10,000 = 4 points.
    const int byPrize = balance.strengthByPrize * std::max(0, card.Prize(1) - kUsualPrize) / kPrizeStep;
    const int strength = balance.rivalStrengthByGrade.at(static_cast<std::size_t>(card.grade)) + byPrize + byFame;
    // The percentage is taken of the whole sum, so it scales the parts for prize and fame as well.
    // The id of the age condition serves as an index here, and at() throws if the table has no
    // such entry.
    return strength * balance.gradedPercentByAge.at(static_cast<std::size_t>(card.ageConditionId)) / 100;
}

// The speed that a slug loses over an unsuitable distance. The game subtracts it in the race; here Strength() does.
int Misfit(const Master& master, int distance, int flexibility, int metres)
{
    // `distance` is the id of a row in the master data, not a length. Only `metres` is one.
    const int shortest = master.distances.Get(distance).from;
    const int longest = Slugs::LongestRace(master, distance, flexibility);
    return Rules::SpeedLostTo(Rules::MetresOff(metres, shortest, longest));
}

// Slugs of the neighbouring classes may enter, too, because no class has enough for every distance. But slugs with and
// without a win never meet.
bool MayEnter(const BaseRacer& racer, const RaceCard& card)
{
    // Being near is not enough: in a race for the class just above NO_VICTORY, slugs of NO_VICTORY
    // are one class away, but are still refused.
    const RacerClass wanted = card.LateClass();
    const bool hasWon = racer.racerClass > RacerClass::NO_VICTORY, mustHaveWon = wanted > RacerClass::NO_VICTORY;
    const bool isNear = std::abs(static_cast<int>(racer.racerClass) - static_cast<int>(wanted)) <= 1;
    return isNear && hasWon == mustHaveWon && (card.sex == Sex::None || card.sex == racer.sex);
}

// Both pointers refer to elements of the master data or of the caller's list of known rivals, so
// those must outlive it and must not be resized meanwhile.
struct Invited { const BaseRacer* racer; const KnownRival* known; };  // `known` is null for a stranger

// The slugs that the distance suits best, in random order. Among equally suited winners, known rivals are preferred.
std::vector<Invited> FindRivals(const Master& master, const RaceCard& card, const std::vector<KnownRival>& known)
{
    // The first three fields are the sort keys, in this order. `isStranger` is false for slugs
    // without a win, even for unknown ones, so among them only misfit and luck decide.
    struct Candidate { int misfit; bool isStranger; int luck; Invited invited; };
    const int metres = master.racecourses.Get(card.racecourseId).distance;
    std::vector<Candidate> candidates;
    const auto invite = [&](const BaseRacer& racer, const KnownRival* rival) {
        if (!MayEnter(racer, card)) return;
        candidates.push_back({Misfit(master, racer.distance, racer.flexibility, metres),
                              !rival && racer.racerClass > RacerClass::NO_VICTORY, Dice::Roll(0, 1'000'000),
                              {&racer, rival}});
    };
    for (const KnownRival& rival : known) invite(rival.racer, &rival);
    for (const BaseRacer& racer : master.racers) invite(racer, nullptr);
    std::ranges::sort(candidates, {},
                      [](const Candidate& each) { return std::tuple(each.misfit, each.isStranger, each.luck); });
    // One place is left for the player's slug. If there are fewer candidates, the list stays
    // short; growing it would add entries with a null racer.
    candidates.resize(std::min(candidates.size(), Runners::kSize - 1));
    // Drops the order by suitability. Otherwise the best suited rivals would stay in front, and
    // the stable sort by strategy in Make() would give them the inner gates among their equals.
    std::ranges::sort(candidates, {}, &Candidate::luck);

    std::vector<Invited> rivals;
    for (const Candidate& each : candidates) rivals.push_back(each.invited);
    return rivals;
}

// All jockeys in random order, except the one who rides the player's slug.
std::vector<int> ShuffledJockeys(const Master& master, int takenId)
{
    std::vector<int> jockeys;
    for (const Jockey& jockey : master.jockeys) {
        // Each jockey is inserted at a random place among those drawn so far. The size itself is a
        // valid place, too: it is the end of the list.
        const int place = Dice::Roll(0, static_cast<int>(jockeys.size()));
        if (jockey.id != takenId) jockeys.insert(jockeys.begin() + place, jockey.id);
    }
    return jockeys;
}

// Adds a part of the acceleration to the speed: less, the longer the race is.
void Sprint(const Balance& balance, int metres, Entrant& entrant)
{
    constexpr int kShortest = 1000, kLongest = 2400;
    // With a `sprintPercent` of 40, a race of 1700 metres gives 40 * 700 / 1400 = 20 percent. A
    // speed of 100 and an acceleration of 150 then make a speed of 110. From 2400 metres on, the
    // share is 0. If the acceleration is lower than the speed, the speed drops.
    const int share = balance.sprintPercent * (kLongest - std::clamp(metres, kShortest, kLongest)) /
                      (kLongest - kShortest);
    entrant.speed += (entrant.acceleration - entrant.speed) * share / 100;
}

// Soft ground requires power, tight turns require dexterity. All abilities are reduced equally, or the game would
// suggest another strategy.
void Slow(const Balance& balance, int going, bool isTight, Entrant& entrant)
{
    constexpr int kMost = 15;
    // The best ground, 1, costs nothing. On ground 3, a power of 10 with `groundTenths` of 5 gives
    // 2 * 5 * 5 = 50 tenths, which is 5 points.
    const int onGround = (going - 1) * (kMost - entrant.power) * balance.groundTenths;
    const int inTurns = isTight ? (kMost - entrant.dexterity) * balance.turnTenths : 0;
    // Both parts are added up in tenths and divided once, so that small costs are not rounded away
    // separately.
    const int cost = (onGround + inTurns) / 10;
    for (int* const ability : entrant.Abilities()) *ability -= cost;
}

// Strength() reads the stored misfit, so this must run before it. Make() calls it for Even(), and
// SetOdds() calls it again, so that it also works on a field that did not come straight from
// Make().
void FindMisfits(const Master& master, const RaceCard& card, std::vector<Entrant>& field)
{
    const int metres = master.racecourses.Get(card.racecourseId).distance;
    for (Entrant& entrant : field)
        entrant.misfit = Misfit(master, entrant.distance, entrant.flexibility, metres);
}

// Applies `openness` to the rivals' abilities.
void Even(Runners::Openness openness, int common, std::vector<Entrant>& field)
{
    // Without a percentage the rivals stay as they are, whatever `closeness` says.
    if (openness.percent == 0) return;
    double own = 0, rivals = 0;  // the mean of the rivals
    for (const Entrant& entrant : field) {
        // The mean leaves out the player's slug, hence one less than the size. This relies on
        // exactly one entrant being the player's.
        if (entrant.isPlayers) own = entrant.Strength(common);
        else rivals += entrant.Strength(common) / static_cast<double>(field.size() - 1);
    }
    // How far the rivals are above their target, which is the player's strength less the head
    // start. It is negative if they are too weak, and they are then raised.
    const double lead = rivals + openness.headStart - own;
    for (Entrant& entrant : field) {
        if (entrant.isPlayers) continue;
        const double ahead = entrant.Strength(common) - rivals;
        // Suppose the player has 100, the rivals 120 on average, and the head start is 10: `lead`
        // is 30. At 50 percent, that takes 15 points off each rival. With a closeness of 20, a
        // rival of 130 is 10 ahead of the mean and loses 2 more, 17 in all.
        const int step = static_cast<int>(std::lround((lead * openness.percent + ahead * openness.closeness) / 100));
        for (int* const ability : entrant.Abilities()) *ability = std::clamp(*ability - step, 1, 255);
    }
}
}

// Looks at the four abilities alone, as they are at the time of the call. Form, weight and misfit
// have no say.
int Entrant::BestStrategy() const
{
    return static_cast<int>(Rules::BestStrategy({speed, stamina, acceleration, spirit}));
}

// Form affects `common`, too.
double Entrant::Strength(int common) const
{
    // The factors add up to 9, so adding `common` to the mean is the same as adding it to each
    // ability. Acceleration is missing because Sprint() has already moved a part of it into the
    // speed.
    const double talent = (3 * speed + stamina + 5 * spirit) / 9.0;  // by their effect on a race
    // At most one of the two is above zero. Being 6 too heavy costs 2 points, being 6 too light
    // costs 1.
    const int over = std::max(weight - idealWeight, 0), under = std::max(idealWeight - weight, 0);
    return (talent + common) * Rules::FormRate(condition) + WorthOf(strategy) - over / 3.0 - under / 6.0 - misfit / 3.0;
}

void Entrant::Describe(Columns& column)
{
    // `type` is a variable of its own because the flag is sent as text. It is turned back into
    // `isPlayers` at the end, so a column that fills in values sets the flag as well.
    std::string type = isPlayers ? "h" : "pc";
    column("ri", racerId);
    column("n", name);
    column("ji", jockeyId);
    column("eji", jockeyId);
    column("w", weight);
    column("iw", idealWeight);
    column("sp", speed);
    column("st", stamina);
    column("ac", acceleration);
    column("spr", spirit);
    column("ag", age);
    column("se", sex);
    column("cnst", constitution);
    column("gsi", growthSpeed);
    column("ci", condition);
    column("di", distance);
    column("fi", flexibility);
    column("str", strategy);
    looks.Describe(column);
    column("os", oddsTimesTen);
    column("ils", isLateStart);
    column("ier", isExplosiveRun);
    column("irs", isRocketStart);
    column("iqr", isQuickRun);
    column("asi", skills);
    column("rt", type);
    column("ir", isRested);
    isPlayers = type == "h";
}

// Leaves `strategy` at 0, which Make() replaces. The marks are drawn once here and go along with
// each copy of the entrant.
Entrant Runners::Enter(const Racer& racer, int jockeyId, int ageInYears, std::vector<int> skills)
{
    Entrant entrant{
        .racerId = racer.id,
        .name = racer.name,
        .jockeyId = jockeyId,
        .weight = racer.weight,
        .idealWeight = racer.idealWeight,
        .speed = racer.speed,
        .stamina = racer.stamina,
        .acceleration = racer.acceleration,
        .spirit = racer.spirit,
        .age = ageInYears,
        .sex = racer.sex,
        .constitution = racer.constitution,
        .growthSpeed = racer.growthSpeed,
        .condition = racer.condition,
        .distance = racer.distance,
        .flexibility = racer.flexibility,
        .looks = racer.looks,
        .power = racer.power,
        .dexterity = racer.dexterity,
        .skills = std::move(skills),
        .isPlayers = true,
        .isRested = racer.isRested,
    };
    // Reads `entrant.skills`, so it has to wait until the skills have been moved in.
    DrawMarks(entrant);
    return entrant;
}

// Returns up to eleven rivals without odds, strategy taken from the master data, and abilities not
// yet adjusted to distance or ground.
std::vector<Entrant> Runners::MakeRivals(const World& world, const RaceCard& card, int jockeyOfPlayer, int strength,
                                       const std::vector<KnownRival>& knownRivals)
{
    const Master& master = world.master;
    const int spread = world.balance.rivalSpread;
    const AgeCondition& ages = master.ageConditions.Get(card.ageConditionId);
    // Drawn once for the whole field, while the talent below is drawn for each stranger.
    const int fieldStrength = strength + Dice::Roll(-spread, spread);  // some fields are better than others
    // Rivals take the jockeys in turn, and the modulo starts over if there are fewer jockeys than
    // rivals.
    const auto jockeys = ShuffledJockeys(master, jockeyOfPlayer);
    std::vector<Entrant> rivals;
    for (const auto& [racer, known] : FindRivals(master, card, knownRivals)) {
        // The master data decide which abilities of a rival are strong, the class decides its level.
        const int own = (racer->speed + racer->stamina + racer->acceleration + racer->spirit) / 4;
        const int anyTalent = Dice::Roll(-spread, spread), anyForm = Dice::Roll(kLowestRivalForm, kBestRivalForm);
        const int talent = known ? known->talent : anyTalent, condition = known ? known->condition : anyForm;
        // Takes off in advance what Strength() adds for running in front, so that the strategy
        // gives no rival an extra lead.
        const int level = fieldStrength + talent - WorthOf(racer->strategy);  // front runners need less
        // Half of the deviation is kept. At a level of 100, abilities of 80, 60, 40 and 20 have a
        // mean of 50 and become 115, 105, 95 and 85.
        const auto parameter = [&](int value) { return std::clamp(level + (value - own) / 2, 1, 255); };
        Entrant rival{
            .racerId = racer->id,
            .name = racer->name,
            .jockeyId = jockeys[rivals.size() % jockeys.size()],
            .weight = racer->weight + Dice::Roll(-6, 6),
            .idealWeight = racer->weight,
            .speed = parameter(racer->speed),
            .stamina = parameter(racer->stamina),
            .acceleration = parameter(racer->acceleration),
            .spirit = parameter(racer->spirit),
            .age = std::clamp(racer->age, ages.from / kYear, ages.to / kYear),
            .sex = racer->sex,
            .constitution = racer->constitution,
            .growthSpeed = racer->growthSpeed,
            .condition = condition,
            .distance = racer->distance,
            .flexibility = racer->flexibility,
            .strategy = racer->strategy,
            .looks = racer->looks,
            .power = racer->power,
            .dexterity = racer->dexterity,
            .talent = talent,
        };
        // Ids of 0 are empty places. The list must be complete before DrawMarks() looks up skills
        // in it.
        for (const int skill : racer->skills)
            if (skill > 0) rival.skills.push_back(skill);
        DrawMarks(rival);
        rivals.push_back(std::move(rival));
    }
    return rivals;
}

// Works on a copy of `own`, so the caller's entrant keeps its abilities and can be entered again.
std::vector<Entrant> Runners::Make(const Occasion& race, const Entrant& own, const std::vector<KnownRival>& known)
{
    const auto& [world, card, going, fame, openness] = race;
    const Balance& balance = world.balance;
    auto field = MakeRivals(world, card, own.jockeyId, RivalStrength(balance, card, fame), known);
    // Points into `field`: it holds while entrants are only changed in place, but after the sort
    // below it may show another slug.
    const auto player = field.insert(field.begin() + Dice::Roll(0, static_cast<int>(field.size())), own);

    const Racecourse& course = world.master.racecourses.Get(card.racecourseId);
    const bool isTight = world.master.places.Get(course.placeId).hasTightTurn;
    for (Entrant& entrant : field) {
        Sprint(balance, course.distance, entrant);
        Slow(balance, going, isTight, entrant);
    }
    // Comes after the abilities have been adjusted, and before Even() and SetOdds(), because
    // Strength() includes the worth of the strategy.
    player->strategy = player->BestStrategy();  // the player has not chosen yet
    FindMisfits(world.master, card, field);
    // `raceAbility` is passed as `common` here, although the abilities are not raised until the
    // end. Strength() then already counts it.
    Even(openness, balance.raceAbility, field);
    SetOdds(world, card, field);
    // Front runners start on the inside, so that slugs from behind find a way past. This makes all strategies equally
    // good.
    std::ranges::stable_sort(field, {}, &Entrant::strategy);
    // Has to be last: Strength() adds `raceAbility` itself, so raising the abilities before
    // SetOdds() would count it twice.
    Strengthen(field, balance);
    return field;
}

// Sets no upper limit, so abilities may exceed the 255 to which rivals are clamped earlier.
void Runners::Strengthen(std::vector<Entrant>& field, const Balance& balance)
{
    for (Entrant& entrant : field)
        for (int* const ability : entrant.Abilities()) *ability += balance.raceAbility;
}

// Gives each entrant a weight that grows exponentially with its strength. Its part in the sum of
// the weights is its chance to win, and the odds are the inverse of that, less the house share.
void Runners::SetOdds(const World& world, const RaceCard& card, std::vector<Entrant>& field)
{
    const Balance& balance = world.balance;
    FindMisfits(world.master, card, field);
    const auto strength = [&](const Entrant& entrant) { return entrant.Strength(balance.raceAbility); };
    double sum = 0, mean = 0;
    for (const Entrant& entrant : field) mean += strength(entrant) / static_cast<double>(field.size());
    // The better the whole field is, the less a difference of some points decides.
    const auto chance = [&](const Entrant& entrant) {
        // With a sharpness of 20, a lead of 10 points makes a win about 7.4 times as likely if the
        // mean is 100, but only 2.7 times if it is 200.
        return std::exp(balance.oddsSharpness * strength(entrant) / mean);
    };
    for (const Entrant& entrant : field) sum += chance(entrant);
    for (Entrant& entrant : field) {
        const double odds = (1 - kHouseShare) * sum / chance(entrant);
        // Odds are kept as whole tenths, cut off rather than rounded, and stay between 1.1 and
        // 999.9.
        entrant.oddsTimesTen = static_cast<int>(std::clamp(odds * 10, 11.0, 9999.0));
    }
}

// Puts the JSON object together by hand. The entrants keep the order of `field`, which after
// Make() is that of the gates.
std::string Runners::HeldRace(const std::vector<Entrant>& field, int raceCardId, int going, int weather)
{
    RowList entrants;
    for (const Entrant& entrant : field) entrants.Add(entrant);
    return R"({"jr":)" + entrants.Text() + R"(,"rc4":)" + std::to_string(raceCardId) + R"(,"rcp1":)" +
           std::to_string(going) + R"(,"rwp":)" + std::to_string(weather) + "}";
}

// Needs the odds from SetOdds(). Returns 0 if no entrant is the player's. Equal odds share the
// better rank: with 16, 25, 25 and 40, both slugs at 25 are second.
int Runners::Popularity(const std::vector<Entrant>& field)
{
    const auto own = std::ranges::find(field, true, &Entrant::isPlayers);
    return own == field.end() ? 0 : 1 + static_cast<int>(std::ranges::count_if(field, [&](const Entrant& other) {
                                        return other.oddsTimesTen < own->oddsTimesTen;
                                    }));
}
}
