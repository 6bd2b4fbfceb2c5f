/*
 * Plays the game through its buttons against the local server and checks that purchases, draws and
 * rewards work out although requests fail. The tests prepare a farm while trouble is None; then
 * the fake Http refuses new requests or loses their answers while Run taps through the errands.
 * GoHome leads back to the farm after each run, wherever it ended. At last the game's tables are
 * compared with the server's. One test takes away money or room instead and expects the errands to
 * fail.
 */
#include <set>

#include "data/DailyGachaModel.h"
#include "data/GameUserMissionModel.h"
#include "data/UserInboxModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "net/FarmTest.h"
#include "net/ReplyForm.h"
#include "store/master/MasterShopItemModel.h"
#include "ways/WorldLevelManager.h"

namespace {
// The buttons to tap, starting at the farm. The last one buys, draws or takes something.
struct Errand {
    std::vector<std::string> taps;
    // Read only by the test without money or room, to choose the errands that must fail.
    bool costs = false, needsRoom = false;
};

std::vector<Errand> AllErrands()
{
    // The errands run in this order on one farm, so an earlier one can use up what a later one
    // needs.
    std::vector<Errand> errands{{{"なめクジ", "GachaNormalButton", "はい"}, false, true}};
    for (const std::string lottery : {"3", "4", "5", "6"})
        errands.push_back({{"なめクジ", "GachaNormalButton", lottery + "/GachaButton", "はい"}, true, true});
    for (const std::string lottery : {"7", "8", "10"})
        errands.push_back({{"なめクジ", lottery + "/GachaButton", "はい"}, true, true});
    for (const auto& offer : MasterShopItemModel::Get()->FindAll())
        errands.push_back({{"ショップ", "アイテム", std::to_string(offer->Id()) + "/BuyButton", "はい"}, true});
    errands.push_back({{"ショップ", "ExtendFarmButton", "2/ContractButton", "はい"}, true});
    errands.push_back({{"ショップ", "ExtendStableButton", "2/ContractButton", "はい"}, true});
    errands.push_back({{"ショップ", "SaleBroodmareButton", "SelectBroodmareButton", "BuyButton", "はい"}, true, true});
    for (const char* group : {"基本", "レース", "子作り", "今週"}) errands.push_back({{"MissionButton", group, "受け取る"}});
    errands.push_back({{"MailButton", "履歴", "受け取り"}});
    errands.push_back({{"MailButton", "捨てる", "はい"}});
    errands.push_back({{"MailButton", "まとめて受け取る"}});
    return errands;
}

enum class Trouble { None, Refusal, LostAnswer };  // a lost reply leads back to the title
}

// Runs errands on the local game server. Each request fails the first time, as `trouble` says.
struct EveryErrandTest : FarmTest, testing::WithParamInterface<Trouble> {
    EveryErrandTest()
    {
        app.Use<Http>(std::make_unique<FakeHttp>([this](const HttpRequest& request) {
            const bool isCall = request.address.starts_with(AppDefine::REQUEST_URI());
            // Comes before the insert below, so requests made during the preparation do not become
            // known and can still fail later.
            if (trouble == Trouble::None || !isCall) return AskServer(request);
            const bool isFirst = _known.insert(request.method + request.address).second;
            if (isFirst && trouble == Trouble::Refusal) {
                // The server never sees this request, so nothing is bought and Run must report
                // that the errand is still to be done.
                isRefused = true;
                return GameServer::Sealed(R"({"code": 2101})");
            }
            const HttpReply reply = AskServer(request);
            // Thrown after the server has acted: the thing is bought, but the game does not know
            // it.
            if (isFirst) throw HttpError("lost");
            // Not checked after a lost answer, as the server may then refuse to do the same thing
            // twice.
            if (trouble == Trouble::Refusal)
                EXPECT_NO_THROW(Parse(reply, ReplyForm::Api)) << "the game offers what cannot be had: " << request.address;
            return reply;
        }));
    }

    // Fetches the login bonuses of so many days.
    void LookIn(int days)
    {
        constexpr double kDay = 86'400;
        for (; days > 0; --days) {
            app.Tick(kDay);
            Ask(HttpClient::GetDailyInfoApi());
        }
    }

    void EnterFarm()
    {
        WorldLevelManager::Instance()->ExecuteLoadGarden();
        GoHome();
    }
    void GoHome()
    {
        // Takes one step per pass, then lets the game move on. The button for the next month means
        // the farm is reached, but counts only when no button of kWay can be tapped.
        WaitFor([this] {
            Play(kMoment);
            constexpr const char* kWay[] = {"OK", "はじめる", "はい", "もどる", "Ground"};
            const auto button = std::ranges::find_if(kWay, [this](const char* name) { return Reaches(name); });
            if (button != std::end(kWay)) Tap(*button);
            else if (Reaches("NameInputField")) NameFoal();
            else if (Reaches("次の月へ")) return true;
            else Touch();
            return false;
        });
    }
    void NameFoal()
    {
        Tap("NameInputField");
        Type("アサツユ");
        Tap("この名前にする");
    }

    // Taps these buttons, then returns to the farm. Returns whether all could be tapped and no request was refused.
    bool Run(const std::vector<std::string>& taps)
    {
        isRefused = false;
        // Stops at the first button out of reach, so that later ones are not tapped on a wrong
        // screen.
        const bool hasTappedAll = std::ranges::all_of(taps, [this](const std::string& tap) {
            Play(kMoment);
            if (!ScrollsTo(tap)) return false;
            Tap(tap);
            return true;
        });
        GoHome();
        // Read after GoHome, so refusals on the way home count too. An answer lost after the last
        // tap does not: the server has done the errand.
        return hasTappedAll && !isRefused;
    }

    // All that the player owns, as the game's tables say.
    static std::map<std::string, std::int64_t> Property()
    {
        const auto owner = UserModel::Player();
        std::map<std::string, std::int64_t> property{{"farm", owner->GrasslandId()}, {"camp", owner->StableId()},
                                                     {"gems", UserVirtualCurrencyModel::Player()->TotalGemAmount()}};
        const auto add = [&](const char* kind, int id, std::int64_t amount) { property[kind + std::to_string(id)] = amount; };
        for (const auto& item : UserItemModel::Get()->FindAll()) add("item ", item->itemId(), item->amount());
        for (const auto& slug : UserRacerModel::Get()->FindAll()) add("slug ", slug->Id(), slug->SumParameter());
        for (const auto& letter : UserInboxModel::Get()->FindAllNotReceived()) add("letter ", letter->Id(), letter->Amount());
        return property;
    }
    void ExpectThatTheServerAgrees()
    {
        trouble = Trouble::None;
        player = Object::Make("player");
        // Must be read before the tables are fetched, or the server's numbers would be compared
        // with themselves.
        const auto property = Property();
        for (const char* table : {"users", "user_items", "user_racers", "user_inboxes", "user_virtual_currency"})
            Ask(HttpClient::GetUserDataApi(table));
        EXPECT_EQ(property, Property());
    }

    static constexpr double kMoment = 0.7;
    Trouble trouble = Trouble::None;
    bool isRefused = false;

private:
    std::set<std::string> _known;
};

INSTANTIATE_TEST_SUITE_P(, EveryErrandTest, testing::Values(Trouble::Refusal, Trouble::LostAnswer),
                         [](const auto& trouble) { return std::string(NameOf(trouble.param)); });

TEST_P(EveryErrandTest, IsDoneInTheEnd)
{
    for (int month = 0; month < 8; ++month) {
        LookIn(30);
        Ask(HttpClient::ReceiveAllInboxItemApi());
    }
    // All letters of the 8 * 30 days before are taken, so this day brings new ones for the errands
    // at the mailbox.
    LookIn(1);
    const auto missions = GameUserMissionModel::Get();
    missions->Initalize();
    for (const auto mission : {MissionEnum::SeeItem, MissionEnum::WinRaceTenTimes, MissionEnum::MakeNameColorBlue, MissionEnum::WinRace})
        missions->ClearMission(mission);
    EnterFarm();
    trouble = GetParam();
    for (const auto& errand : AllErrands()) {
        bool isDone = false;
        // Each new request fails once, so an errand that sends several may need several tries.
        for (int tries = 0; tries < 4 && !isDone; ++tries) isDone = Run(errand.taps);
        ASSERT_TRUE(isDone) << testing::PrintToString(errand.taps);
    }
    ExpectThatTheServerAgrees();
}

TEST_P(EveryErrandTest, EveryLetterIsOpened)
{
    LookIn(10);
    for (const int missionForTicket : {8, 9, 11}) Ask(HttpClient::CompleteMissionApi(missionForTicket));
    EnterFarm();
    trouble = GetParam();
    const auto letters = [] { return UserInboxModel::Get()->FindAllNotReceived().size(); };
    // Ends after three tries per letter, 30 for 10 letters, so a letter that cannot be opened
    // fails the test instead of looping for ever.
    for (auto tries = 3 * letters(); tries > 0 && letters() > 0; --tries) Run({"MailButton", "受け取る"});
    EXPECT_EQ(letters(), 0u);
    ExpectThatTheServerAgrees();
}

// Has no parameter, so GetParam must not be called and trouble stays None. Run then returns false
// only if a button cannot be tapped: the game itself must hold the errand back.
TEST_F(EveryErrandTest, IsRefusedWithoutMoneyOrRoom)
{
    EnterFarm();
    // The first loop skips the free draw, which comes before the paid ones in AllErrands, so it is
    // marked as done here.
    DailyGachaModel::Get()->SetExecuted();
    const auto own = [](int amount) {
        for (const auto& item : UserItemModel::Get()->FindAll()) item->UpdateField({{"qty", amount}});
        UserVirtualCurrencyModel::Get()->UpdateAndAdd(ValueMap{{"p", 0}, {"f", amount}});
    };
    own(0);
    for (const auto& [taps, costs, needsRoom] : AllErrands())
        if (costs) EXPECT_FALSE(Run(taps)) << testing::PrintToString(taps);

    // Ids 10,000 to 10,100 make 101 slugs: one broodmare and 100 sires. The player is rich by
    // then, so that money is not what stops the errands.
    constexpr int kFirst = 10'000, kMostSires = 100, kSire = 13, kBroodmare = 12;
    own(99'999);
    for (int id = kFirst; id <= kFirst + kMostSires; ++id)
        UserRacerModel::Get()->UpdateAndAdd(ValueMap{{"id", id}, {"cli", id == kFirst ? kBroodmare : kSire}});
    for (const auto& [taps, costs, needsRoom] : AllErrands())
        if (needsRoom) EXPECT_FALSE(Run(taps)) << testing::PrintToString(taps);
}
