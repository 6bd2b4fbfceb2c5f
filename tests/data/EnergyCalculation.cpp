#include "data/EnergyCalculation.h"

#include "data/UserRacerModel.h"
#include "framework/GlobalValue.h"
#include "store/StoreTest.h"
#include "store/master/MasterEnergyRecoveryModel.h"

struct EnergyCalculationTest : StoreTest {
    ~EnergyCalculationTest() override { GlobalValue::ResetEnergyRecoveryParameters(); }
};

TEST_F(EnergyCalculationTest, SiresAreFedByTheBreedingsLeftInThem)
{
    Have<MasterEnergyRecoveryModel>(
        R"([{"id": 1, "sireRarityId": 5, "materialRarityId": 2, "energy": 7, "goldFee": 300}])");
    Have<UserRacerModel>(R"([{"id": 1, "ri": 5, "hi": 8},            {"id": 2, "ri": 2, "hi": 8, "en": 399},
                             {"id": 3, "ri": 2, "hi": 1, "en": 99}, {"id": 4, "ri": 6, "hi": 8, "en": 900}])");
    const struct { std::vector<int> fed; int energyX100, gold; } cases[] = {
        {{}, 0, 0}, {{2}, 7 * 360, 900}, {{3}, 7 * 100, 300}, {{2, 3}, 7 * 460, 1200}, {{4, 77}, 0, 0}};
    GlobalValue::_selectEnergyRecoveryBaseSireId = 1;
    for (const auto& [fed, energyX100, gold] : cases) {
        GlobalValue::_energyRecoveryElementOrderHolderList = fed;
        const auto gain = EnergyCalculation::GetEnergyRecoveryAndGold();
        EXPECT_EQ(gain.energyX100, energyX100);
        EXPECT_EQ(gain.gold, gold);
    }
    GlobalValue::_selectEnergyRecoveryBaseSireId = 0;
}
