#pragma once

#include <string>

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
std::string Name(RacerClassEnum racerClass);
bool IsRacer(RacerClassEnum racerClass);
bool IsSire(RacerClassEnum racerClass);
}
