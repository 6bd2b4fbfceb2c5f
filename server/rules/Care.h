#pragma once

#include "../Rows.h"
#include "../World.h"

// What trainings, meals, rests, races and the months do to a slug.
namespace Care {
constexpr int kGoodForm = 80;  // per cent; with less, a slug had better not race

void Apply(const Effect& effect, Racer& racer);  // just as the game's screens preview it
void Train(Effect effect, int months, int now, Racer& racer);
void Feed(const Effect& effect, Racer& racer);
void Rest(const Effect& effect, int months, int now, Racer& racer);
void Race(const Balance& balance, Racer& racer);

int NaturalPercent(const MasterTable<GrowthPoint>& growth, int growthSpeed, int age);
int StableAge(const MasterTable<GrowthPoint>& growth, int growthSpeed);  // from which a child may race
void PassMonth(const World& world, int now, Racer& racer);
}
