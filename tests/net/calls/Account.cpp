/*
 * Follows accounts and their farms through loss, transfer and restart. Another device is imitated
 * by deleting the local data and beginning anew, a restart by emptying the cached models and
 * loading them from their files. A transfer takes three calls in order: one hands out the keys to
 * the farm, one fetches its data, and one confirms that they have arrived.
 */
#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "net/HttpClient.h"
#include "net/LocalData.h"
#include "net/LocalServerTest.h"

struct AccountTest : LocalServerTest {
    void Begin(const std::string& name)
    {
        Ask(HttpClient::AuthNewApi());
        Ask(HttpClient::AuthLoginApi());
        Ask(HttpClient::Start(name));
    }

    // The owner's name and the client code that the game has after a restart.
    static std::string WhoIsLeft()
    {
        // Without this the models could answer from memory, and the test would not notice what the
        // files hold.
        CacheManager::ClearAllCacheClass();
        UserAccountModel::Get()->Load();
        UserModel::Get()->Load();
        return UserModel::Player()->Name() + " " + UserAccountModel::Get()->First()->ClientCode();
    }
};

TEST_F(AccountTest, AFarmMovesWholeOrNotAtAll)
{
    constexpr const char* kPassword = "amagasa7";
    Begin("ヴェルコ");
    Ask(HttpClient::CreateContinuationCodeApi(kPassword));
    // Kept here because the account it is read from is deleted next.
    const std::string code = UserAccountModel::Get()->First()->ContinuationCode();

    // On another device
    LocalData::DeleteAll();
    Begin("ヨソモノ");
    // The token belongs to the account of this device. It is needed for the confirmation, when the
    // moved account has already taken its place.
    const std::string before = WhoIsLeft(), token = UserAccountModel::Get()->First()->Token();
    const JsonClass farm = Ask(HttpClient::ExecuteContinuationApi(code, kPassword));
    EXPECT_EQ(WhoIsLeft(), before);
    // Lacks "cp", so the fetch must fail before it changes anything: the old name and client code
    // are still there after a restart.
    const JsonClass half(ValueMap{{"at", farm["at"]}, {"cc", farm["cc"]}});
    ExpectError("\"cp\" is missing");
    EXPECT_THROW(Ask(HttpClient::GetAllUserDataApi(half)), std::runtime_error);
    EXPECT_EQ(WhoIsLeft(), before);

    Ask(HttpClient::GetAllUserDataApi(farm));
    EXPECT_EQ(Ask(HttpClient::ConfirmContinuationApi(code, kPassword, token)), "ok");
    EXPECT_EQ(WhoIsLeft(), "ヴェルコ " + farm.NeedText("cc"));
    Ask(HttpClient::AuthLoginApi());
}

TEST_F(AccountTest, AHalfMovedFarmIsFetchedAtTheNextStart)
{
    Begin("ヴェルコ");
    const ValueMap account = UserAccountModel::Get()->First()->StoredFields();
    LocalData::DeleteAll();
    Begin("ヨソモノ");
    LocalData::MoveTo(account);  // here the game is closed

    CacheManager::ClearAllCacheClass();
    UserAccountModel::Get()->Load();
    // A user file left from the other farm would show its owner under the new account until the
    // data are fetched.
    EXPECT_FALSE(UserModel::Get()->HasFile()) << "of the other farm";
    Ask(HttpClient::AuthLoginApi());
    Ask(HttpClient::GetUserDataApi("users"));
    EXPECT_EQ(UserModel::Player()->Name(), "ヴェルコ");
}

TEST_F(AccountTest, WhoHasLostTheAccountKeepsTheFarm)
{
    Begin("ヴェルコ");
    LocalData::DeleteAll();
    Ask(HttpClient::OpenFarmAgainApi());
    Ask(HttpClient::AuthLoginApi());
    Ask(HttpClient::GetUserDataApi("users"));
    EXPECT_EQ(UserModel::Player()->Name(), "ヴェルコ");
}

TEST_F(AccountTest, ALetterReachesTheDesk)
{
    Ask(HttpClient::ContactFormApi(R"({"request": "なめが にげました"})"));
    EXPECT_NE(Files::ReadText(Files::PersistentDataPath() + "/letters.txt").find("なめが にげました"), std::string::npos);
}
