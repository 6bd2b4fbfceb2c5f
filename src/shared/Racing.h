#pragma once

#include "shared/SlugEnums.h"

// What decides about a race before it starts. The game shows it, the server goes by it.
namespace Rules {

// ---- Form goes round in twenty steps, over its peak and back
constexpr int kFormPeak = 11, kForms = 20;
int FormAfter(int form, int steps);
int FormPercent(int form);  // from 50 up to 100, and down again
float FormRate(int form);   // how much of an ability it leaves

// ---- How a training tires, in per cent: a strong slug (2) less, a weak one (3) more
int FatigueOf(int training, int constitution);

// ---- How a slug runs best
struct Abilities { int speed, stamina, acceleration, spirit; };
StrategyEnum BestStrategy(const Abilities& abilities);

// ---- The distance, in metres
int LongestDistance(int shortest, int flexibility);
int MetresOff(int distance, int shortest, int longest);  // outside what suits a slug
int SpeedLostTo(int metresOff);

// ---- Who may enter
struct RaceTerms { int classId; SexEnum sex; int fromMonth, toMonth; };
struct RaceEntrant {
    int ageMonth;
    SexEnum sex;
    int classId;
    bool mayRunWithOtherSex;  // it has the skill for it
};
constexpr int kToEarlyClass = 6;  // the lower classes have races of their own early in the year
bool MayEnter(const RaceEntrant& slug, const RaceTerms& race);

// ---- Who may enter a battle. Its host's terms are numbers of the form on which he announced it, 0 for anybody
struct BattleTerms { int sex, age, rank, color, jockey; };
struct BattleEntrant {
    SexEnum sex;
    int years, rarity;
    ColorEnum color;
    int jockeyId;
};
enum class BattleHurdle { None, Sex = 2717, Age, Rank, Color, Jockey };  // by the codes with which the server refuses
BattleHurdle FirstHurdle(const BattleEntrant& slug, const BattleTerms& battle);
}
