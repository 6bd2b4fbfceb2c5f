/*
 * Looks up game constants by key and turns their text into numbers, with 0 where that fails.
 */
#include "store/master/MasterGameConstantModel.h"

#include "store/StoreTest.h"

struct MasterGameConstantModelTest : StoreTest {};

TEST_F(MasterGameConstantModelTest, ReadsNumbersOutOfTexts)
{
    Have<MasterGameConstantModel>(R"([
        {"id": 1, "key": "MAX_ACTIVE_POINT", "value": " 42 "}, {"id": 2, "key": "MAX_ACTIVE_POINT", "value": "7"},
        {"id": 3, "key": "MAX_GOLD", "value": "4.5"},          {"id": 4, "key": "max_gem", "value": "8"},
        {"id": 5, "key": "MAX_ACCELERATION", "value": "255"},  {"id": 6, "key": "MAX_ACCELELATION", "value": "1"},
        {"id": 7, "key": "RACE_SPEED_THRESHOLD", "value": "4.5"}])");
    // Spaces are trimmed and the first of two equal keys wins.
    EXPECT_EQ(MasterGameConstantModel::MAX_ACTIVE_POINT(), 42);
    // A fraction is no integer, and keys are case-sensitive, so both give 0.
    EXPECT_EQ(MasterGameConstantModel::MAX_GOLD(), 0);
    EXPECT_EQ(MasterGameConstantModel::MAX_GEM(), 0);
    // The method's spelling differs from the key it reads, MAX_ACCELERATION.
    EXPECT_EQ(MasterGameConstantModel::MAX_ACCELELATION(), 255);
    EXPECT_EQ(MasterGameConstantModel::RACE_SPEED_THRESHOLD(), 4.5f);
}
