/*
 * Computes form, fatigue, running style, distance limits and the right to enter, each from its
 * arguments alone. FormRate builds on FormPercent, and SpeedLostTo takes the metres that MetresOff
 * yields.
 */
#include "shared/Racing.h"

#include <algorithm>
#include <array>
#include <iterator>

#include "shared/Numbers.h"

int Rules::FormAfter(int form, int steps)
{
    const int after = form + steps;
    // Form 18 and 5 steps give 23, which wraps to 3. One wrap is enough while the sum is at most
    // 40.
    return after > kForms ? after - kForms : after;
}

int Rules::FormPercent(int form)
{
    constexpr int kStep = 5;
    // Form 11 gives 100, form 1 gives 50 and form 20 gives 55.
    return 100 - kStep * std::abs(std::clamp(form, 1, kForms) - kFormPeak);
}

float Rules::FormRate(int form) { return static_cast<float>(FormPercent(form)) * 0.4f / 100 + 0.6f; }

int Rules::FatigueOf(int training, int constitution)
{
    constexpr int kStrong = 2, kWeak = 3;
    return training + (constitution == kWeak) - (constitution == kStrong);
}

StrategyEnum Rules::BestStrategy(const Abilities& abilities)
{
    const auto [speed, stamina, acceleration, spirit] = abilities;
    const auto [least, most] = std::minmax({stamina, acceleration, spirit});
    // Speed must be strictly above or below the other three; on a tie, acceleration and stamina
    // decide.
    if (speed > most) return StrategyEnum::Nige;
    if (speed < least) return StrategyEnum::Oikomi;
    return acceleration > stamina ? StrategyEnum::Senkou : StrategyEnum::Sashi;
}

int Rules::LongestDistance(int shortest, int flexibility)
{
    using enum FlexibilityEnum;
    constexpr std::array kRanges{Flexibility1, Flexibility2, Flexibility3};
    // The enum's values are the metres to add. Flexibility 1 to 3 becomes index 0 to 2.
    return shortest + static_cast<int>(kRanges[static_cast<std::size_t>(std::clamp(flexibility, 1, 3) - 1)]);
}

int Rules::MetresOff(int distance, int shortest, int longest)
{
    // For a range of 1200 to 1600, both 1000 and 1800 are 200 off; 1400 gives 0, as both
    // differences are negative.
    return std::max({shortest - distance, distance - longest, 0});
}

int Rules::SpeedLostTo(int metresOff)
{
    using namespace GameConstants::Value;
    // Dividing first counts only full steps: 399 metres cost 10, 400 cost 20.
    return metresOff / RaceDistanceAdjustmentDistance * RaceDistanceAdjustment;
}

bool Rules::MayEnter(const RaceEntrant& slug, const RaceTerms& race)
{
    const bool isOfClass = race.classId == slug.classId || race.classId == slug.classId + kToEarlyClass;
    const bool isOfSex = race.sex == SexEnum::None || race.sex == slug.sex || slug.sex == SexEnum::Neither;
    // The skill lifts only the limit of sex; class and age must fit all the same.
    return isOfClass && (isOfSex || slug.mayRunWithOtherSex) && race.fromMonth <= slug.ageMonth &&
           slug.ageMonth <= race.toMonth;
}

Rules::BattleHurdle Rules::FirstHurdle(const BattleEntrant& slug, const BattleTerms& battle)
{
    using enum BattleHurdle;
    const auto isOther = [](int wanted, auto own) { return wanted > 0 && wanted != static_cast<int>(own); };
    // The index is the host's term for age; entry 0 is never consulted, since 0 means no
    // restriction.
    const bool isOfAge[] = {true, slug.years == 2, slug.years == 3, slug.years >= 3, slug.years >= 4};
    // The order matters: a slug that fails several terms gets the code of the first.
    if (isOther(battle.sex, slug.sex)) return Sex;
    if (battle.age > 0 && battle.age < std::ssize(isOfAge) && !isOfAge[battle.age]) return Age;
    if (battle.rank > 0 && slug.rarity > battle.rank) return Rank;
    if (isOther(battle.color, slug.color)) return Color;
    return isOther(battle.jockey, slug.jockeyId) ? Jockey : None;
}
