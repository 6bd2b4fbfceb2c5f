/*
 * Plays through the calls of the game against a local game server and checks now and then that the
 * tables in memory equal those on the server. The test runs twice, and in the second run the game
 * has to recover from lost replies. FakeHttp stands between the two sides: it notes a call in
 * CallTable, passes it on and decides whether the reply gets through. Ask turns a lost reply into
 * what a player would go through: the dialog, if need be the return to the title, and then a
 * comparison of the tables. At the end CallTable tells which calls were not made.
 */
#include "net/HttpClient.h"

#include <set>

#include "data/DailyGachaModel.h"
#include "data/GameBattleCreateModel.h"
#include "data/GameRaceCardModel.h"
#include "data/GameRacerPedigreeModel.h"
#include "data/GameUserFriendModel.h"
#include "data/GameUserMissionModel.h"
#include "data/SaleBroodmareModel.h"
#include "data/ServerTime.h"
#include "data/UserAccountModel.h"
#include "data/UserBattleMemberModel.h"
#include "data/UserBattleModel.h"
#include "data/UserBattleRacerModel.h"
#include "data/UserCompletedMissionModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserInboxModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacecourseWeatherModel.h"
#include "data/UserRacerInbredFactorModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "data/UserRacerSkillModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "framework/enums/DataEnums.h"
#include "framework/state/GameDataManager.h"
#include "framework/state/GlobalValue.h"
#include "net/CallTable.h"
#include "net/FakeWorlds.h"
#include "net/LocalServerTest.h"
#include "net/RaceResultHttpClient.h"
#include "net/ReplyForm.h"
#include "net/UnsavedTables.h"
#include "store/PlayerPrefRepository.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterMissionModel.h"
#include "store/master/MasterRaceCardModel.h"

// Makes every call of the game. If `losesReplies`, the first reply to each call that changes data is lost.
struct HttpClientTest : LocalServerTest, testing::WithParamInterface<bool> {
    // The first two are numbers of months for LetPass, the other three are ids that are passed to
    // calls.
    static constexpr int kUntilBirth = 11, kUntilItCanRace = 30, kWater = 6, kMonthOff = 10, kSpa = 12;

    HttpClientTest()
    {
        FakeWorlds::Instance().way.clear();
        app.Use<Http>(std::make_unique<FakeHttp>([this](const HttpRequest& request) -> std::optional<HttpReply> {
            const std::string call = request.address.substr(AppDefine::REQUEST_URI().size());
            // The name has placeholders instead of ids, so a reply is lost once per kind of call
            // and not once per slug or item.
            const std::string name = calls.Note(request.method + " " + call);
            // These calls fetch tables and are what the comparison itself relies on, so their
            // replies are never lost. HasFetched looks into the last one.
            if (call.starts_with("rd/")) {
                const HttpReply reply = AskServer(request);
                _fetched = Parse(reply, ReplyForm::Api);
                return reply;
            }
            if (!losesReplies) return AskServer(request);
            // This harmless call lets the server add the action points that are due, so that `before` has them.
            AskServer({.address = AppDefine::REQUEST_URI() + "u/wm", .headers = request.headers});
            // Comparing the database before and after shows whether a call changes data, so no
            // list of such calls has to be kept.
            const std::string before = Players();
            const HttpReply reply = AskServer(request);
            // The order of the two conditions matters: a name is inserted only if the data has
            // changed, and insert reports true only the first time. So the first feeding that
            // changes data loses its reply, and the next one gets it.
            hasMissed = Players() != before && _missed.insert(name).second;
            // The server has carried out the call in either case. Only the game does not learn of
            // it.
            return hasMissed ? std::nullopt : std::optional(reply);
        }));
    }
    static std::string Players() { return Files::ReadText(Files::PersistentDataPath() + "/players.db"); }

    // Reports a failed call and returns an empty reply, so that the calls after it are still tested.
    template <class T>
    T Ask(Stream<T> call, std::source_location where = std::source_location::current())
    {
        // `where` is the place of the caller, since a default argument is evaluated there. Without
        // it a failure would not tell which of the many calls it belongs to.
        SCOPED_TRACE("line " + std::to_string(where.line()));
        hasMissed = false;
        try {
            return LocalServerTest::Ask(call, where);
        } catch (const std::runtime_error& failure) {
            // A failure is accepted only if the reply was withheld. Any other is reported, and the
            // test goes on.
            EXPECT_TRUE(hasMissed) << failure.what();
            if (!hasMissed) return T();
        }
        Play(1);  // until the error dialog is open
        Tap("OK");
        // The exchange also empties the way for the next call. If the dialog does not lead to the
        // title, nothing is loaded anew, and the tables in memory must be right as they are.
        if (std::exchange(FakeWorlds::Instance().way, "") == "title") ComeBack();
        // This calls Ask again for its own requests. That comes to an end, since a kind of call
        // loses its reply at most once.
        ExpectAllInStep();
        LocalServerTest::Ask(HttpClient::GetFriendListApi());  // the game fetches it whenever the list is opened
        return T();
    }

    // Loads and fetches the tables as the title screen does.
    void ComeBack()
    {
        // The order counts: the memory is emptied, the preferences bring back the marks of tables
        // that are out of date, the tables are read from the disk, and Fetch comes last to replace
        // the old ones with those of the server.
        CacheManager::ClearAllCacheClass();
        PlayerPrefRepository::Get()->LoadSync();
        MasterTables::Load();
        LoadAll<UserAccountModel, UserModel, UserRacerModel, UserItemModel, UserInboxModel, UserRacerSkillModel,
                UserRacerInbredFactorModel, UserRaceRecordModel, UserRacerPregnancyHistoryModel,
                UserRacecourseWeatherModel, UserHoldRaceModel, UserVirtualCurrencyModel, UserCompletedMissionModel,
                GameUserMissionModel, SaleBroodmareModel>();
        UserBattleRacerModel::Get()->LoadSync();
        UserBattleMemberModel::Get()->LoadSync();
        UserBattleModel::Get()->LoadSync();
        bool isWhole = false;
        const Running fetching =
            StartRoutine(&*player, [&isWhole]() -> Routine { isWhole = co_await UnsavedTables::Fetch(); });
        // The routine writes to `isWhole`, a local variable, so it has to end before this method
        // returns.
        WaitFor([&] { return !fetching.IsRunning(); });
        EXPECT_TRUE(isWhole);
    }
    template <class... Models>
    static void LoadAll() { (Models::Get()->Load(), ...); }

    static auto Slugs() { return UserRacerModel::Get(); }
    static int Slug() { return GlobalValue::selectedRacerId; }

    // Takes the slug and the race card from the global state at the moment of the call.
    static ValueMap Victory()
    {
        return {{"uri", Slug()}, {"rci", GameDataManager::Instance()->_selectRaceCardId}, {"ro", 1}, {"rt", 95432.6},
                {"ji", 1}, {"m", 1.5}, {"rsti", 2}, {"tsi", R"({"rrl":[]})"}};
    }

    void PlayTutorial()
    {
        constexpr int kFirstRace = 303;
        Ask(HttpClient::Start("ヴェルコ"));
        Ask(HttpClient::Phase0(1));
        const int slug = Slugs()->First()->Id();
        Ask(HttpClient::Phase1(slug, "アメノソラ"));
        Ask(HttpClient::Phase2(slug));
        Ask(HttpClient::Phase2a());
        Ask(HttpClient::Phase3());
        GameDataManager::Instance()->_selectRaceCardId = kFirstRace;
        Ask(HttpClient::Phase4());
        Ask(RaceResultHttpClient::Phase5(Victory(), Slugs()->First()->AgeMonth(), Slugs()->First()->ClassId()));
        Ask(HttpClient::Phase6());
        Ask(HttpClient::Phase7());
        EXPECT_EQ(DailyGachaModel::Get()->IsFree(), losesReplies);  // a lost reply hides that it is used up
        Ask(HttpClient::Phase8(Slugs()->FindAllSire().at(0)->Id(), Slugs()->FindAllBroodMare().at(0)->Id()));
        Ask(HttpClient::Finish());
        GlobalValue::selectedRacerId = slug;
    }

    void Race()
    {
        const auto cards = MasterRaceCardModel::Get()->FindPossibleRunRaceList();
        // HoldRaceApi takes no arguments, so the race card and the jockey have to be chosen before
        // it.
        GameDataManager::Instance()->_selectRaceCardId = cards.at(0)->Id();
        GameDataManager::Instance()->_selectJockey = MasterJockeyModel::Get()->First();
        Ask(HttpClient::GetEndedRaceApi());
        EXPECT_EQ(GameRaceCardModel::Count(), 0);
        Ask(HttpClient::HoldRaceApi());
        Ask(RaceResultHttpClient::SaveRaceResultApi(Victory()));
        Ask(HttpClient::GetRaceResultApi());
        // Only after this last call is the player expected to be back in the normal state.
        Ask(HttpClient::UpdateGameStateHomeApi());
        EXPECT_EQ(UserModel::Player()->GameStateType(), GameStateEnum::NORMAL);
    }

    void LetPass(int months)
    {
        // A month whose reply is lost has still passed on the server and must not be repeated: 11
        // calls are 11 months in both runs.
        for (int i = 0; i < months; ++i) Ask(HttpClient::AdvanceMonthApi());
    }

    // Checks that the table has the same rows as on the server.
    template <class Model>
    void ExpectInStep(std::initializer_list<const char*> exceptFor = {})
    {
        // Gives the rows as text by their id, so their order in the table does not matter and a
        // failure shows the fields that differ.
        const auto rows = [&] {
            std::map<int, std::string> texts;
            for (const auto& row : Model::Get()->FindAll()) {
                ValueMap fields = row->StoredFields();
                // Null if the table has no whole number in `uri`. Then none of its rows are
                // skipped.
                const auto* slug = fields["uri"].template As<std::int64_t>();
                const bool hasGone = slug && !Slugs()->FindById(static_cast<int>(*slug));
                if (hasGone) continue;  // the rows of slugs that have left do no harm
                for (const char* const field : exceptFor) fields.Remove(field);
                texts[row->Id()] = Json::Write(fields);
            }
            return texts;
        };
        const auto told = rows();
        // The table is emptied first, so that the second set of rows can come only from the
        // server. Otherwise a row that the server no longer has would stay and hide the
        // difference. Afterwards the table is as the server has it, so a difference found here
        // does not spread to later checks.
        Model::Get()->DeleteAll();
        Ask(HttpClient::GetUserDataApi(Model::Get()->TableName()));
        EXPECT_EQ(told, rows()) << Model::Get()->TableName();
        // A field that is never filled from a reply could have the same default on both sides, and
        // the comparison above would pass. An empty table has no row to check.
        if (const auto row = Model::Get()->First())  // finds fields that have another name on the server
            for (const auto& [field, value] : row->StoredFields())
                EXPECT_TRUE(HasFetched(field)) << Model::Get()->TableName() << " comes without " << field;
    }
    bool HasFetched(const std::string& field) const
    {
        return std::ranges::any_of(_fetched.NeedDictionary(), [&](const auto& table) {
            const auto rows = table.second.List();
            // A table comes as a list of rows or as one row alone: {"ur": [{"id": 3}]} and {"ur":
            // {"id": 3}} both have an "id". Only the first row of a list is looked at, and an
            // empty list has none.
            const auto row = !rows ? table.second.Map() : rows->empty() ? nullptr : rows->front().Map();
            return row && row->Contains(field);
        });
    }
    void ExpectAllInStep()
    {
        if (losesReplies) ExpectInStep<UserModel>({"ap", "apt"});  // these grow while the game waits for the reply
        else ExpectInStep<UserModel>();
        // Comes before the tables whose rows belong to slugs: ExpectInStep skips the rows of slugs
        // that are not in this table, which by then is the server's.
        ExpectInStep<UserRacerModel>();
        ExpectInStep<UserItemModel>();
        ExpectInStep<UserInboxModel>();
        ExpectInStep<UserRacerSkillModel>({"actv"});  // skills awaken on the result screen
        ExpectInStep<UserRacerInbredFactorModel>();
        ExpectInStep<UserRaceRecordModel>();
        ExpectInStep<UserRacerPregnancyHistoryModel>();
        ExpectInStep<UserRacecourseWeatherModel>();
        ExpectInStep<UserHoldRaceModel>();
        ExpectInStep<UserVirtualCurrencyModel>();
        ExpectInStep<UserCompletedMissionModel>();
        // One call fetches the three tables of battles, so they are compared together.
        const std::string told = Battles();
        Ask(HttpClient::GetBattlesApi());
        EXPECT_EQ(told, Battles());
    }
    static std::string Battles()
    {
        // Puts the rows into one text as they come, so here their order counts too, unlike in
        // ExpectInStep.
        std::string rows;
        const auto add = [&](const auto& repository) {
            for (const auto& row : repository) rows += Json::Write(row->StoredFields()) + "\n";
        };
        add(UserBattleRacerModel::FindAll());
        add(UserBattleMemberModel::FindAll());
        add(UserBattleModel::FindAll());
        return rows;
    }

    CallTable calls;
    // `losesReplies` stays false until the test has logged in. `hasMissed` tells whether the reply
    // to the latest request was withheld.
    bool losesReplies = false, hasMissed = false;

private:
    // The names of the calls that have already lost a reply.
    std::set<std::string> _missed;
    JsonClass _fetched;  // the last reply to a call that fetches tables
};

// Bool gives false and true. The names read on from that of the test:
// "EveryCallLeavesTheTablesAsTheServerHasThem/AndNoReplyIsLost".
INSTANTIATE_TEST_SUITE_P(, HttpClientTest, testing::Bool(), [](const auto& losesReplies) {
    return std::string(losesReplies.param ? "AndEachReplyIsLostOnce" : "AndNoReplyIsLost");
});

TEST_P(HttpClientTest, EveryCallLeavesTheTablesAsTheServerHasThem)
{
    Ask(HttpClient::DownloadVersionApi());
    Ask(HttpClient::AuthNewApi());
    // The inner Ask is finished first, since its reply holds the text that the outer call needs.
    Ask(HttpClient::DownloadMasterDataApi(Ask(HttpClient::AuthLoginApi()).NeedPart("m").NeedText("h")));
    Ask(HttpClient::GetUserDataApi("user_virtual_currency"));  // has no rows yet
    // Not set earlier, because Ask returns an empty reply for a lost one, and the login's part "m"
    // is needed above.
    losesReplies = GetParam();
    PlayTutorial();
    Ask(HttpClient::GetDailyInfoApi());
    Ask(HttpClient::GetWeeklyMissionApi());
    ExpectAllInStep();

    // Goods
    constexpr int kTicketA = 19;  // the tickets for S and SS have the next ids
    // Walks over a copy, since a lost reply makes Ask load the master tables again in the middle
    // of the loop.
    for (const auto& mission : MasterMissionModel::Get()->FindAllDeepCopy())
        if (mission->Enable() && mission->RewardItemId() >= kTicketA)
            Ask(HttpClient::CompleteMissionApi(mission->Id()));
    Ask(HttpClient::GetInboxItemListApi(0));
    Ask(HttpClient::GachaGroupApi());
    const auto tickets =
        UserInboxModel::Get()->FindAllWhere([](const auto& gift) { return gift.RelationId() >= kTicketA; });
    for (const auto& ticket : tickets) {  // selling these sires pays for the battle
        Ask(HttpClient::ReceiveInboxItemApi(ticket->Id()));
        Ask(HttpClient::SellApi(GlobalValue::gachaUserRacerIdList, 0));
    }
    // Done before the next call receives everything, while there is still a gift to discard.
    Ask(HttpClient::DiscardInboxItemApi(UserInboxModel::Get()->First()->Id()));
    Ask(HttpClient::ReceiveAllInboxItemApi());
    Ask(HttpClient::GetInboxHistoryListApi());
    EXPECT_GT(UserInboxHistoryModel::Count(), 2);
    Ask(HttpClient::PurchaseItemApi(1));
    Ask(HttpClient::GiveGemApi(1));
    Ask(HttpClient::GachaApi(3));
    Ask(HttpClient::GetUserDataSetApi());

    // Friends accept within a month
    Ask(HttpClient::SearchFriendApi("AJISAI444"));
    EXPECT_EQ(SearchFriendModel::Count(), 1);
    Ask(HttpClient::InviteFriendApi("AJISAI444"));
    Ask(HttpClient::InviteFriendApi("TSUYU6666"));
    Ask(HttpClient::GetFriendListApi());
    // Two players were invited and one invitation is taken back, so one row is left.
    Ask(HttpClient::CancelRequestApi("TSUYU6666"));
    EXPECT_EQ(GameUserFriendModel::Count(), 1);
    Ask(HttpClient::GetFriendAfterRace());

    // Care
    Ask(HttpClient::TrainingApi(Slug(), 2));
    Ask(HttpClient::FeedItemApi(Slug(), kWater));
    Ask(HttpClient::FeedBuyApi(Slug(), kWater + 1));
    Race();
    Ask(HttpClient::RecoverExhaustionUseVirtualCurrency(Slug(), kSpa));
    // Comes after the training and the race, since it leaves the slug resting.
    Ask(HttpClient::RecoverExhaustion(Slug(), kMonthOff));
    EXPECT_TRUE(Slugs()->FindById(Slug())->IsResting());
    Ask(HttpClient::RecoverActivePointApi());
    Ask(HttpClient::RecoverActivePointByPtApi());
    Ask(HttpClient::ChangeCrownNameApi("ツユ", true));
    Ask(HttpClient::ChangeOwnerImageApi(Slug()));
    ExpectAllInStep();

    // Breeding
    const int foal = Slugs()->FindAllFetus().at(0)->Id(), broodmare = Slugs()->FindAllBroodMare().at(0)->Id();
    // Both ids were looked up before the birth, because the foal is no longer found among the
    // unborn afterwards.
    LetPass(kUntilBirth);
    Ask(HttpClient::GiveBirthApi("シズクヒメ", foal));
    LetPass(1);
    Ask(HttpClient::ExtendStableApi(2));
    ExpectInStep<UserVirtualCurrencyModel>();
    Ask(HttpClient::ExtendGrasslandApi(2));
    for (int times = 0; times < 2; ++times)  // the offer is still shown if the reply was lost
        Ask(HttpClient::PurchaseSaleBroodmareApi(SaleBroodmareModel::Get()->First()->RacerId(), 87));
    EXPECT_TRUE(SaleBroodmareModel::Get()->First()->IsBuy());
    // Asking for advice changes nothing on the server, so the reply arrives in both runs and its
    // id can be used at once. The same holds for the name in the next check.
    const int sire = std::stoi(Ask(HttpClient::RecommendSireApi(broodmare)).NeedText("id"));
    EXPECT_EQ(Ask(HttpClient::PreBreedInfo(sire, broodmare, 0)).racerName, Slugs()->FindById(sire)->Name());
    Ask(HttpClient::BreedingApi(sire, broodmare, 0));
    const int bought = Slugs()->FindAllBroodMare().back()->Id();
    Ask(HttpClient::BreedingApi(sire, bought, 0));
    Ask(HttpClient::MultipleRetireApi({bought}));  // and her unborn foal
    const auto sires = Slugs()->FindAllSire();
    // The comparison serves as an index, to find a sire other than the chosen one. With sires 4
    // and 9 and 4 chosen, true is 1 and picks 9. With 9 chosen, false is 0 and picks 4. If the
    // first one is chosen, there must be a second.
    Ask(HttpClient::RecoverEnergyApi(sire, {sires.at(sires.at(0)->Id() == sire)->Id()}));
    Ask(HttpClient::PedigreeApi(101, DataModelEnum::MASTER));
    Ask(HttpClient::PedigreeApi(Slug(), DataModelEnum::USER));
    EXPECT_EQ(GameRacerPedigreeModel::Count(), 14);
    ExpectAllInStep();

    // Battles
    Ask(HttpClient::RegisterBattleUserRacerApi(Slug(), static_cast<int>(BattleRegisterTypeEnum::FAVORITE)));
    const int entry = UserBattleRacerModel::First()->Id();
    const DateTime now = ServerTime::UtcNow(), start = now.AddSeconds(600);
    GameBattleCreateModel::Get()->Initialize();
    // An hour of the next day is counted on from 24. At 23:55 the start is at 00:05, so the hour
    // is 0 + 24 = 24 and the minute 5. Without this the start would lie almost a day in the past.
    GameBattleCreateModel::Get()->UpdateByHour(start.parts().hour + (start.parts().day == now.parts().day ? 0 : 24));
    GameBattleCreateModel::Get()->UpdateByMinute(start.parts().minute);
    Ask(HttpClient::CreateRaceApi(entry, *GameBattleCreateModel::Get()->First()));
    const auto battle = UserBattleModel::First();
    Ask(HttpClient::GetJoinRacersApi(battle->Id(), entry));
    EXPECT_EQ(UserBattleMemberModel::Count(), 12);
    Ask(HttpClient::StartBattleRacersApi(battle->Id(), entry));
    EXPECT_TRUE(Ask(HttpClient::SearchBattleApi(battle->BattleInvitationId())).GetDictionary("ou"));
    Ask(HttpClient::SearchBattleDetailApi(battle->Id(), entry));
    Ask(HttpClient::UpdateRegisterSlugApi(Slug(), 7));
    Ask(HttpClient::SaveRaceResultApi(battle->Id(), 2));
    Ask(HttpClient::UpdateRaceResultApi(entry));
    constexpr int kOfANeighbour = 20'170'311;
    const JsonClass found = Ask(HttpClient::SearchBattleApi(kOfANeighbour)).NeedPart("ub");
    Ask(HttpClient::JoinRaceApi(found.NeedId(), entry));
    // From here on First is asked again, as `battle` still refers to the one created above.
    Ask(HttpClient::StartBattleRacersApi(UserBattleModel::First()->Id(), entry));
    EXPECT_EQ(UserHoldRaceModel::Get()->First()->PlayerRacer()->Id(), Slug());
    EXPECT_EQ(UserHoldRaceModel::Get()->First()->MasterRaceCard()->RacecourseEntity(),
              UserBattleModel::First()->MasterRacecouse());
    Ask(HttpClient::SaveRaceResultApi(UserBattleModel::First()->Id(), 1));
    EXPECT_TRUE(UserBattleModel::First()->IsHavingResult());
    for (const MissionEnum done : {MissionEnum::RecordBattle, MissionEnum::RaceBattle, MissionEnum::WinBattle})
        EXPECT_EQ(GameUserMissionModel::Get()->FindById(static_cast<int>(done))->MissionStatusType(),
                  MissionStatusEnum::Cleared);
    // Has to wait until now, since the calls for both battles needed the entry.
    Ask(HttpClient::UnRegisterSlugApi(entry));
    EXPECT_EQ(UserBattleRacerModel::Count(), 0);

    Ask(HttpClient::GetFriendListApi());
    Ask(HttpClient::CancelFriendApi("AJISAI444"));
    // Serves two ends: the foal grows old enough for ChildToRacerApi, and invitations from others
    // come in for the lines below, which need at least two.
    LetPass(kUntilItCanRace);
    Ask(HttpClient::GetFriendListApi());
    const auto visitors = GameUserFriendModel::Get()->FindAllInvitedFriends();
    Ask(HttpClient::AcceptFriendApi(visitors.at(0)->UserId()));
    Ask(HttpClient::DeclineFriendApi(visitors.at(1)->UserId()));
    Ask(HttpClient::DeclineAllFriendApi());
    // Only the accepted friend remains. One visitor was declined by name and the rest together.
    EXPECT_EQ(GameUserFriendModel::Count(), 1);

    // Farewells
    Ask(HttpClient::ChildToRacerApi(foal));
    Ask(HttpClient::SireRacerToParentApi(Slug(), true));
    Ask(HttpClient::RetireApi(broodmare));
    // Nothing is sent yet, so the same call can serve either branch below.
    const auto becomeMother = HttpClient::BroodmareRacerToParentApi(foal);
    if (Slugs()->FindById(foal)->SexType() == SexEnum::Female) Ask(becomeMother);
    else EXPECT_THROW(LocalServerTest::Ask(becomeMother), std::runtime_error);  // the foal may be a son
    Ask(HttpClient::MultipleRetireApi({foal}));
    // Nobody waits for this call. The requests of the comparison that follows give it time to be
    // noted before the last check.
    HttpClient::DeleteExpiredItemApi({1});
    ExpectAllInStep();
    EXPECT_EQ(calls.Missing(), std::set<std::string>{"GET c"});  // no screen makes this call
}
