/*
 * Checks the energy and gold for feeding racers to a sire, using stored racers and one recovery
 * row.
 */
#include "data/EnergyCalculation.h"

#include "data/UserRacerModel.h"
#include "store/StoreTest.h"
#include "store/master/MasterEnergyRecoveryModel.h"

using EnergyCalculationTest = StoreTest;

TEST_F(EnergyCalculationTest, TheEnergyOfASireDependsOnItsMatingsLeft)
{
    Have<MasterEnergyRecoveryModel>(
        R"([{"id": 1, "sireRarityId": 5, "materialRarityId": 2, "energy": 7, "goldFee": 300}])");
    Have<UserRacerModel>(R"([{"id": 1, "ri": 5, "hi": 8},            {"id": 2, "ri": 2, "hi": 8, "en": 399},
                             {"id": 3, "ri": 2, "hi": 1, "en": 99}, {"id": 4, "ri": 6, "hi": 8, "en": 900}])");
    // 399 energy costs three fees of 300 and 99 costs one, and feeding both adds up to 25 + 7
    // energy and 900 + 300 gold. Rarity 6 has no recovery row and 77 is no stored racer, so both
    // add nothing.
    const struct { std::vector<int> fed; int energy, gold; } cases[] = {
        {{}, 0, 0}, {{2}, 25, 900}, {{3}, 7, 300}, {{2, 3}, 32, 1200}, {{4, 77}, 0, 0}};
    for (const auto& [fed, energy, gold] : cases) {
        const auto gain = EnergyCalculation::GetEnergyRecoveryAndGold(1, fed);
        EXPECT_EQ(gain.energy, energy);
        EXPECT_EQ(gain.gold, gold);
    }
}
