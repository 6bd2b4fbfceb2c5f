#pragma once

#include <string>

// What the host of a race between players can ask of it: who may enter, and where, when and in which weather it is run.
enum class BattleAgeEnum { Default, TwoAge, ThreeAge, ThreeAgeOver, FourAgeOver };
enum class BattleColorEnum { Default, Yellow, Orange, Red, Purple, Blue, Green, Gold };
enum class BattleConditionEnum { Firm = 1, Good, Yielding, Soft, Random };
enum class BattleJockeyEnum { Default, Rookie };
enum class BattleRankEnum { Default, D, DPlus, C, CPlus, B, BPlus, A, APlus, S, SPlus, SS, SSPlus };
enum class BattleSexEnum { Default, Male, Female, Both };
enum class BattleWeatherEnum { Sunny = 1, Cloudy, Rainy, Random };

enum class BattleRaceCourseEnum {
    Default = 1,
    City,
    AncientCity,
    Factory,
    AmusementPark,
    Ruins,
    LakeSide,
    Mountain,
    Country,
    Coast,
    Random,
};

enum class BattleMinuteEnum {
    Zero = 0,
    Five = 5,
    Ten = 10,
    Fifteen = 15,
    Twenty = 20,
    TwentyFive = 25,
    Thirty = 30,
    ThirtyFive = 35,
    Fourty = 40,
    FourtyFive = 45,
    Fifty = 50,
    FiftyFive = 55,
};

// The value is the hour plus one.
enum class BattleHourEnum {
    Zero = 1,
    One,
    Two,
    Three,
    Four,
    Five,
    Six,
    Seven,
    Eight,
    Nine,
    Ten,
    Eleven,
    Twelve,
    Thirteen,
    Fourteen,
    Fifteen,
    Sixteen,
    Seventeen,
    Eighteen,
    Nineteen,
    Twenty,
    TwentyOne,
    TwentyTwo,
    TwentyThree,
};

// The labels in the lists of the form.
namespace ExBattleAgeEnum { std::string NodeName(BattleAgeEnum age); }
namespace ExBattleColorEnum { std::string NodeName(BattleColorEnum color); }
namespace ExBattleConditionEnum { std::string NodeName(BattleConditionEnum condition); }
namespace ExBattleJockeyEnum { std::string NodeName(BattleJockeyEnum jockey); }
namespace ExBattleMinuteEnum { std::string NodeName(BattleMinuteEnum minute); }
namespace ExBattleRaceCourseEnum { std::string NodeName(BattleRaceCourseEnum raceCourse); }
namespace ExBattleRankEnum { std::string NodeName(BattleRankEnum rank); }
namespace ExBattleSexEnum { std::string NodeName(BattleSexEnum sex); }
namespace ExBattleWeatherEnum { std::string NodeName(BattleWeatherEnum weather); }
