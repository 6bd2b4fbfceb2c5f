/*
 * Changes a slug's abilities, fatigue, weight and form through training, meals, rests, races and
 * the passing of months. The first four hand their effect to Apply, which holds the ranges, and
 * set flags or end months on the slug. PassMonth reads those end months to free the slug again,
 * then lets it recover and grow or age along a table of percentages, which NaturalPercent
 * interpolates.
 */
#include "Care.h"

#include <algorithm>

#include "shared/Racing.h"

namespace server {
namespace {
template <class Action>
void ForEachParameter(Racer& racer, Action action)
{
    action(racer.speed, racer.speedLimit);
    action(racer.stamina, racer.staminaLimit);
    action(racer.acceleration, racer.accelerationLimit);
    action(racer.spirit, racer.spiritLimit);
}

// Never lowers a value, even one already above its limit: 95 with limit 100 and step 10 becomes
// 100, but 105 stays 105, and a negative step changes nothing.
void Raise(int& value, int limit, int step) { value = std::max(value, std::min(limit, value + step)); }
}

void Care::Apply(const Effect& effect, Racer& racer)
{
    Raise(racer.speed, racer.speedLimit, effect.speed);
    Raise(racer.stamina, racer.staminaLimit, effect.stamina);
    Raise(racer.acceleration, racer.accelerationLimit, effect.acceleration);
    Raise(racer.spirit, racer.spiritLimit, effect.spirit);
    racer.exhaustion = std::clamp(racer.exhaustion + effect.exhaustion, 0, 100);
    using namespace GameConstants::Value;
    racer.weight = std::clamp(racer.weight + effect.weight, MinWeight, MaxWeight);
    racer.condition = Rules::FormAfter(racer.condition, effect.condition);
}

void Care::Train(Effect effect, int months, int now, Racer& racer)
{
    // The effect is the function's own copy, so the constitution can alter its fatigue without
    // touching the caller's.
    effect.exhaustion = Rules::FatigueOf(effect.exhaustion, racer.constitution);
    Apply(effect, racer);
    racer.isTrained = racer.isHungry = true;
    // A one-month training begun in month 10 ends in 11, where PassMonth finds 11 < 11 false and
    // clears isTrained.
    racer.trainingMonth = now + months;
}

void Care::Feed(const Effect& effect, Racer& racer)
{
    Apply(effect, racer);
    racer.isHungry = false;
}

void Care::Rest(const Effect& effect, int months, int now, Racer& racer)
{
    Apply(effect, racer);
    racer.isRested = true;
    // A rest of no months leaves the slug free to train and race at once.
    if (months == 0) return;
    racer.returnMonth = now + months;
    racer.isTrained = racer.isRaced = true;
}

void Care::Race(const Balance& balance, Racer& racer)
{
    Apply({.exhaustion = balance.raceExhaustion, .weight = -balance.raceWeightLoss,
           .condition = balance.raceCondition}, racer);
    racer.isRaced = true;
    racer.isRested = false;
}

int Care::NaturalPercent(const MasterTable<GrowthPoint>& growth, int growthSpeed, int age)
{
    const GrowthPoint *before = nullptr, *after = nullptr;
    for (const GrowthPoint& point : growth) {
        if (point.growthSpeed != growthSpeed) continue;
        if (point.month <= age && (!before || point.month > before->month)) before = &point;
        if (point.month > age && (!after || point.month < after->month)) after = &point;
    }
    if (!before || !after) return before ? before->percent : after ? after->percent : 0;
    // Linear between the two nearest points: from 40 at month 12 to 100 at month 24, age 15 gives
    // 40 + 60 * 3 / 12 = 55. The divisor cannot be 0, since before lies at or below the age and
    // after above it.
    return before->percent +
           (after->percent - before->percent) * (age - before->month) / (after->month - before->month);
}

int Care::StableAge(const MasterTable<GrowthPoint>& growth, int growthSpeed)
{
    // Stays 999 if no point of this growth speed lies after month 0.
    int age = 999;
    for (const GrowthPoint& point : growth)
        if (point.growthSpeed == growthSpeed && point.month > 0) age = std::min(age, point.month);
    return age;
}

void Care::PassMonth(const World& world, int now, Racer& racer)
{
    const Balance& balance = world.balance;
    const auto& growth = world.master.growth;
    const bool isResting = now < racer.returnMonth;
    racer.isRaced = isResting;
    racer.isTrained = isResting || now < racer.trainingMonth;
    racer.isHungry = false;
    // The flags above are reset for slugs of every class; only running ones and children recover
    // and grow.
    if (!IsRunning(racer.racerClass) && racer.racerClass != RacerClass::CHILD) return;

    const bool isLow = Rules::FormPercent(racer.condition) < kGoodForm;
    Apply({.exhaustion = -balance.restPerMonth, .condition = isLow ? balance.lowFormPerMonth : 1}, racer);
    // Whole-number division stops the drift near the ideal: at 20 per cent, a gap of 4 gives 80 /
    // 100 = 0.
    racer.weight += (racer.idealWeight - racer.weight) * balance.weightPercent / 100;

    // In its first year, a slug's natural growth is added to its training, so that early training is not wasted.
    const int age = racer.AgeIn(now);
    const int percent = NaturalPercent(growth, racer.growthSpeed, age);
    const int before = NaturalPercent(growth, racer.growthSpeed, age - 1);
    ForEachParameter(racer, [&](int& value, int limit) {
        const int natural = limit * percent / 100, step = natural - limit * before / 100;
        // With limit 200 and percentages rising from 45 to 50, natural is 100 and step 10. A
        // trained value of 120 still gains up to 10 in the first year, but nothing later.
        const int missing = age < kYear ? std::max(natural - value, step) : natural - value;
        // Ageing sets in only when the percentage falls, and stops at the natural value.
        if (missing > 0) value = std::min(limit, value + std::min(missing, balance.growthPerMonth));
        else if (percent < before) value = std::max(natural, value - balance.agingPerMonth);
    });
}
}
