/*
 * Checks the single account row: whether there is an account, when its continuation expires, which
 * login bonus is still to be shown and whether the build is too old. The tests write values as the
 * server would send them and ask the row or the table, and one goes through an emptied cache to
 * see what was saved.
 */
#include "data/UserAccountModel.h"

#include "engine/App.h"
#include "framework/AppDefine.h"
#include "store/StoreTest.h"

struct UserAccountModelTest : StoreTest {
    App app;
    const std::shared_ptr<UserAccountModel> table = UserAccountModel::Get();
};

TEST_F(UserAccountModelTest, TellsWhatTheDeviceKnows)
{
    // A client code alone does not make an account. The password that comes below does.
    Have<UserAccountModel>(R"({"id": 0, "clientCode": "c"})");
    const auto account = table->First();
    EXPECT_FALSE(account->HasAcount());
    EXPECT_EQ(account->ContinuationExpireToString(), "");
    EXPECT_TRUE(account->IsUpdateNewMasterVersion(""));

    Have<UserAccountModel>(
        R"({"id": 0, "clientPassword": "p", "masterHash": "h", "continuationExpire": "2018-03-01 20:07:00"})");
    // The row is updated in place, so the pointer taken before sees the new values.
    EXPECT_TRUE(account->HasAcount());
    // The time is stored in UTC and shown nine hours later, so 20:07 becomes 05:07 on the next
    // day.
    EXPECT_EQ(account->ContinuationExpireToString(), "有効期限\n2018/03/02  05：07");
    EXPECT_FALSE(account->IsUpdateNewMasterVersion("h"));
    EXPECT_TRUE(account->IsUpdateNewMasterVersion("i"));
}

TEST_F(UserAccountModelTest, ABonusIsShownOnceAlsoAcrossARestart)
{
    table->UpdateLoginBonus(3, 4);  // does nothing without an account
    EXPECT_FALSE(table->First());

    Have<UserAccountModel>(R"({"id": 0})");
    table->UpdateLoginBonus(3, 4);
    // Sets only the continuation bonus back to 0, and the total bonus keeps its 4.
    table->ResetLoginBonusContinuationId();
    CacheManager::ClearAllCacheClass();
    // The table is fetched anew, since the emptied cache no longer holds the one in the fixture.
    UserAccountModel::Get()->Load();
    EXPECT_EQ(UserAccountModel::Get()->First()->LoginBonusContinuationId(), 0);
    EXPECT_EQ(UserAccountModel::Get()->First()->LoginBonusTotalId(), 4);
}

TEST_F(UserAccountModelTest, TheServerMayRefuseOldBuilds)
{
    Have<UserAccountModel>(R"({"id": 0})");
    // An update is demanded only when the build is newer and the server insists. The second case
    // follows one that set the flag and shows that it is taken back. A build that is not a number
    // counts as not newer.
    const struct { std::string latestBuild; bool isForced, isTooOld; } cases[] = {
        {std::to_string(AppDefine::serialVersion + 1), true, true},
        {std::to_string(AppDefine::serialVersion + 1), false, false},
        {std::to_string(AppDefine::serialVersion), true, false},
        {"new", true, false},
    };
    for (const auto& [latestBuild, isForced, isTooOld] : cases) {
        EXPECT_EQ(table->UpdateVersionFlag(latestBuild, isForced), isTooOld);
        EXPECT_EQ(table->First()->IsForceUpdate(), isTooOld);
    }
}
