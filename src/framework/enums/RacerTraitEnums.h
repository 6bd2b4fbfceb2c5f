#pragma once

// What a slug is born with.
enum class HomeTownEnum { Hokkaido = 1, Tohoku, Kanto, Tyubu, Kinki, Tyugoku, Shikoku, Kyusyu };
enum class ConstitutionEnum { None, Normal, Strong, Weak };
enum class RacerMain4ParametersEnum { None, Speed, Stamina, Acceleration, Spirit };

// How well a sire and a broodmare go together.
enum class CompositionEnum {
    INBREED = 1,
    LINEBREED,
    OUTBREED,
    NICK,
    BALANCE,
    ACTIVATION,
    DIFFERENCE,
    SPRINTER,
    MILER,
    MIDDLE_DISTANCE,
    STAYER,
    GOLD,
    HALL,
    TRIPLE_CROWN,
    ATAVISM,
};
