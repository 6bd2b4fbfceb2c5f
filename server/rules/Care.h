#pragma once

#include "../data/Rows.h"
#include "../data/World.h"

// What trainings, meals, rests, races and the months do to a slug.
namespace server::Care {
constexpr int kGoodForm = 80;  // per cent; below it, a slug should not race

void Apply(const Effect& effect, Racer& racer);  // must match the preview on the game's screens
void Train(Effect effect, int months, int now, Racer& racer);
void Feed(const Effect& effect, Racer& racer);
void Rest(const Effect& effect, int months, int now, Racer& racer);
void Race(const Balance& balance, Racer& racer);

int NaturalPercent(const MasterTable<GrowthPoint>& growth, int growthSpeed, int age);
// The age in months from which a foal may move to the stable.
int StableAge(const MasterTable<GrowthPoint>& growth, int growthSpeed);
void PassMonth(const World& world, int now, Racer& racer);
}
