#pragma once

#include "shared/SlugEnums.h"

// Rules that apply before a race starts. The game shows them, the server enforces them.
namespace Rules {

// ---- Form: a cycle of steps from 1 to 20, up to its peak and down again
constexpr int kFormPeak = 11, kForms = 20;
int FormAfter(int form, int steps);
int FormPercent(int form);  // from 50 up to 100, and down again
float FormRate(int form);   // factor for a slug's abilities, from 0.8 to 1

// ---- Fatigue after a training, in per cent: less for a strong constitution (2), more for a weak one (3)
int FatigueOf(int training, int constitution);

// ---- The running style that suits a slug best
struct Abilities { int speed, stamina, acceleration, spirit; };
StrategyEnum BestStrategy(const Abilities& abilities);

// ---- The distance, in metres
int LongestDistance(int shortest, int flexibility);
int MetresOff(int distance, int shortest, int longest);  // how far it is outside the slug's range
int SpeedLostTo(int metresOff);

// ---- Who may enter
struct RaceTerms { int classId; SexEnum sex; int fromMonth, toMonth; };
struct RaceEntrant {
    int ageMonth;
    SexEnum sex;
    int classId;
    bool mayRunWithOtherSex;  // it has the skill for it
};
constexpr int kToEarlyClass = 6;  // from BEFORE_DEBUT to BEFORE_DEBUT_EARLY, and so on
bool MayEnter(const RaceEntrant& slug, const RaceTerms& race);

// ---- Who may enter a battle. The host's terms are values of framework/enums/BattleEnums.h; 0: no restriction
struct BattleTerms { int sex, age, rank, color, jockey; };
struct BattleEntrant {
    SexEnum sex;
    int years, rarity;
    ColorEnum color;
    int jockeyId;
};
enum class BattleHurdle { None, Sex = 2717, Age, Rank, Color, Jockey };  // values are the server's error codes
BattleHurdle FirstHurdle(const BattleEntrant& slug, const BattleTerms& battle);
}
