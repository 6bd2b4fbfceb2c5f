/*
 * Sends replies with different ids and gaps to the balance table and expects a single row that
 * merges them, then reads that row back from the store.
 */
#include "data/UserVirtualCurrencyModel.h"

#include "store/StoreTest.h"

struct UserVirtualCurrencyModelTest : StoreTest {};

TEST_F(UserVirtualCurrencyModelTest, ThereIsOneBalance)
{
    const auto table = UserVirtualCurrencyModel::Get();
    EXPECT_FALSE(UserVirtualCurrencyModel::Player());
    table->UpdateAndSave(Value());
    EXPECT_EQ(UserVirtualCurrencyModel::Player()->TotalGemAmount(), 0);

    table->UpdateAndSave(*Json::Read(R"({"id": 7, "p": 100, "f": 25, "s": true})"));
    UserVirtualCurrencyModel::Player()->IsPlaySE = false;
    table->UpdateAndSave(*Json::Read(R"({"id": 8, "f": 5})"));
    table->UpdateAndSave(Value());
    EXPECT_EQ(UserVirtualCurrencyModel::Count(), 1);
    // The second reply has no p, so 100 stays and only f changes: 100 + 5.
    EXPECT_EQ(UserVirtualCurrencyModel::Player()->TotalGemAmount(), 105);
    EXPECT_FALSE(UserVirtualCurrencyModel::Player()->IsPlaySE);

    table->Load();
    // The later saves did not write the false set by hand, so loading brings back the true that
    // was received.
    EXPECT_EQ(UserVirtualCurrencyModel::Player()->Paid(), 100);
    EXPECT_TRUE(UserVirtualCurrencyModel::Player()->IsPlaySE);
}
