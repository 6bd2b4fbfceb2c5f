/*
 * Checks that the racer type is found from a word anywhere in an object's name, with PLAYER as the
 * result when none matches.
 */
#include "framework/enums/RaceRacerTypeEnum.h"

#include <gtest/gtest.h>

TEST(RaceRacerTypeEnum, IsReadFromAnObjectsName)
{
    const struct { std::string name; RaceRacerTypeEnum type; } cases[] = {
        {"master_1024", RaceRacerTypeEnum::MASTER},
        {"Canvas player_3", RaceRacerTypeEnum::PLAYER},
        {"battle_rival_7", RaceRacerTypeEnum::RIVAL},
        {"slug", RaceRacerTypeEnum::PLAYER},
    };
    for (const auto& [name, type] : cases) EXPECT_EQ(ExRaceRacerTypeEnum::TypeByName(name), type) << name;
}
