#pragma once

// What a slug is in life: a foal, a racer of some class, a parent.
enum class RacerClassEnum {
    None,
    BEFORE_DEBUT,
    NO_VICTORY,
    ENTRY_CLASS,
    MIDDLE_CLASS,
    HIGH_CLASS,
    HIGHEST_CLASS,
    BEFORE_DEBUT_EARLY,
    NO_VICTORY_EARLY,
    ENTRY_CLASS_EARLY,
    CHILD,
    SALE_BROODMARE,
    BROODMARE,
    SALE_SIRE,
    SIRE,
    RENTAL_SIRE,
    FETUS,
};

namespace ExRacerClassEnum {
constexpr bool IsRacer(RacerClassEnum c)
{
    return c >= RacerClassEnum::BEFORE_DEBUT && c <= RacerClassEnum::ENTRY_CLASS_EARLY;
}
constexpr bool IsSire(RacerClassEnum c) { return c >= RacerClassEnum::SALE_SIRE && c <= RacerClassEnum::RENTAL_SIRE; }
}

enum class SexEnum { None, Male, Female, Neither };

// The colour of a slug's body.
enum class ColorEnum { white, yellow, orange, red, purple, blue, green, gold };

// Where in the field a slug likes to run, from the front runner to the closer.
enum class StrategyEnum { None, Nige, Senkou, Sashi, Oikomi };

// How many metres lie between a slug's shortest and its longest distance.
enum class FlexibilityEnum { Flexibility1 = 400, Flexibility2 = 600, Flexibility3 = 800 };

// The grade of a race. G1 is the highest.
enum class RaceGradeEnum { None, G1, G2, G3 };
