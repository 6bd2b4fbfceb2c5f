#pragma once

#include <cstdint>

// Numbers that the game and the server share.
namespace GameConstants::Value {
constexpr int MonthsInYear = 12;
constexpr std::int64_t MaxGoldDisplayNumber = 999'999'999;  // more is not shown
constexpr int PriceToSire = 50'000;  // for keeping a racer as a sire
constexpr int ContractYear = 5;
constexpr int MaxSireSelectable = 10;
constexpr int MaxSireCount = 100;
constexpr int MaxEnergy = 9900;  // of a sire
constexpr int MaxWeight = 550;  // in kg
constexpr int MinWeight = 350;
constexpr double TrainingResultShowTime = 2;  // in seconds
constexpr int EnableRaceAgeMonth = 29;  // younger ones may not race
constexpr int EnableRaceNoVictoryAgeMonth = 45;  // from this age on, only after a win
constexpr int ToAdultModelMonth = 22;
constexpr int ToAdultModelAge = 2;
constexpr int PregnancyAvailableMonth = 3;
constexpr int FoalBirthMonth = 2;
constexpr int PregnancyPeriodMonth = 11;
constexpr int MinBroodmarePregnancyAvailableAge = 3;  // in years
constexpr int MaxBroodmarePregnancyAvailableAge = 10;
constexpr int BroodmareNaturalRetireAgeYear = 132;  // in months, despite the name
constexpr int NotBroodmareNaturalRetireAgeYear = 120;
constexpr int InbredFactorSpecialId = 10;
constexpr int RaceDistanceAdjustment = 10;
constexpr int RaceDistanceAdjustmentDistance = 200;
constexpr int SkillIdFastStart = 9;
constexpr int SkillIdSleepyhead = 14;
constexpr int SkillIdQuickRun = 20;
constexpr int SkillIdExplosiveRun = 23;
constexpr int SkillIdNeither = 28;  // may enter races of either sex
constexpr int ApNextMonth = 1;  // action points
constexpr int ApRace = 2;
constexpr int ApTraining = 1;
constexpr int ApBattle = 2;
constexpr int PriceToBattle = 100'000;  // for announcing a battle
constexpr int MinMinutesToBattle = 5;  // from the announcement to the start
constexpr int MaxMinutesToBattle = 120;
constexpr int MinSlugNameLength = 2;  // in letters. Texts in assets name these lengths, too: search them for 文字
constexpr int MaxSlugNameLength = 10;
constexpr int MaxOwnerNameLength = 10;
constexpr int MaxCrownNameLength = 5;
}
