/*
 * Changes the racer, the active flag and the skill number one at a time, and expects the races to
 * open only for the row where all three fit.
 */
#include "data/UserRacerSkillModel.h"

#include "framework/state/GlobalValue.h"
#include "store/StoreTest.h"

struct UserRacerSkillModelTest : StoreTest {};

TEST_F(UserRacerSkillModelTest, OneAwakenedSkillOpensTheRacesOfTheOtherSex)
{
    const struct { const char* skill; bool isOpen; } cases[] = {
        {R"({"id": 1, "uri": 3, "rsi": 28, "actv": false})", false},
        {R"({"id": 1, "uri": 4, "rsi": 28, "actv": true})", false},
        {R"({"id": 1, "uri": 3, "rsi": 27, "actv": true})", false},
        {R"({"id": 1, "uri": 3, "rsi": 28, "actv": true})", true},
    };
    GlobalValue::selectedRacerId = 3;
    for (const auto& [skill, isOpen] : cases) {
        Have<UserRacerSkillModel>(skill);
        EXPECT_EQ(UserRacerSkillModel::Get()->IsSelectRacerActivateNeither(), isOpen) << skill;
    }
    // The selection is global and outlives this test, so it goes back to zero.
    GlobalValue::selectedRacerId = 0;
}
