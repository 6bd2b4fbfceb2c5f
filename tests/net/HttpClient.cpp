#include "net/HttpClient.h"

#include "data/DailyGachaModel.h"
#include "data/GameBattleCreateModel.h"
#include "data/GameRaceCardModel.h"
#include "data/GameRacerPedigreeModel.h"
#include "data/GameUserFriendModel.h"
#include "data/GameUserMissionModel.h"
#include "data/SaleBroodmareModel.h"
#include "data/ServerTime.h"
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
#include "framework/DataEnums.h"
#include "framework/GameDataManager.h"
#include "framework/GlobalValue.h"
#include "net/LocalServerTest.h"
#include "net/RaceResultHttpClient.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterMissionModel.h"
#include "store/master/MasterRaceCardModel.h"

// A player's life, call by call.
struct HttpClientTest : LocalServerTest {
    static constexpr int kUntilBirth = 11, kUntilItCanRace = 30, kWater = 6, kMonthOff = 10, kSpa = 12;

    static auto Slugs() { return UserRacerModel::Get(); }
    static int Slug() { return GlobalValue::selectedRacerId; }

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
        const auto slug = Slugs()->First();
        Ask(HttpClient::Phase1(slug->Id(), "アメノソラ"));
        Ask(HttpClient::Phase2(slug->Id()));
        Ask(HttpClient::Phase2a());
        Ask(HttpClient::Phase3());
        GameDataManager::Instance()->_selectRaceCardId = kFirstRace;
        Ask(HttpClient::Phase4());
        Ask(RaceResultHttpClient::Phase5(Victory(), slug->AgeMonth(), slug->ClassId()));
        Ask(HttpClient::Phase6());
        Ask(HttpClient::Phase7());
        EXPECT_FALSE(DailyGachaModel::Get()->IsFree());
        Ask(HttpClient::Phase8(Slugs()->FindAllSire().at(0)->Id(), Slugs()->FindAllBroodMare().at(0)->Id()));
        Ask(HttpClient::Finish());
        GlobalValue::selectedRacerId = slug->Id();
    }

    void Race()
    {
        const auto cards = MasterRaceCardModel::Get()->FindPossibleRunRaceList();
        GameDataManager::Instance()->_selectRaceCardId = cards.at(0)->Id();
        GameDataManager::Instance()->_selectJockey = MasterJockeyModel::Get()->First();
        Ask(HttpClient::GetEndedRaceApi());
        EXPECT_EQ(GameRaceCardModel::Count(), 0);
        Ask(HttpClient::HoldRaceApi());
        Ask(RaceResultHttpClient::SaveRaceResultApi(Victory()));
        EXPECT_EQ(Ask(HttpClient::UpdateGameStateHomeApi()), GameStateEnum::NORMAL);
    }

    void LetPass(int months)
    {
        for (int i = 0; i < months; ++i) Ask(HttpClient::AdvanceMonthApi());
    }

    // The replies have left a table as the server has it.
    template <class Model>
    void ExpectInStep(const char* exceptFor = "")
    {
        const auto rows = [&] {
            std::map<int, std::string> texts;
            for (const auto& row : Model::Get()->FindAll()) {
                ValueMap fields = row->StoredFields();
                const auto* slug = fields["uri"].template As<std::int64_t>();
                const bool hasGone = slug && !Slugs()->FindById(static_cast<int>(*slug));
                if (hasGone) continue;  // what it has left is in nobody's way
                fields.Remove(exceptFor);
                texts[row->Id()] = Json::Write(fields);
            }
            return texts;
        };
        const auto told = rows();
        Model::Get()->DeleteAll();
        Ask(HttpClient::GetUserDataApi(Model::Get()->TableName()));
        EXPECT_EQ(told, rows()) << Model::Get()->TableName();
    }
    void ExpectAllInStep()
    {
        ExpectInStep<UserModel>();
        ExpectInStep<UserRacerModel>();
        ExpectInStep<UserItemModel>();
        ExpectInStep<UserInboxModel>();
        ExpectInStep<UserRacerSkillModel>("actv");  // the screen of a result lets them awake
        ExpectInStep<UserRacerInbredFactorModel>();
        ExpectInStep<UserRaceRecordModel>();
        ExpectInStep<UserRacerPregnancyHistoryModel>();
        ExpectInStep<UserRacecourseWeatherModel>();
        ExpectInStep<UserHoldRaceModel>();
        ExpectInStep<UserVirtualCurrencyModel>();
        ExpectInStep<UserCompletedMissionModel>();
    }
};

TEST_F(HttpClientTest, EveryCallLeavesTheTablesAsTheServerHasThem)
{
    Ask(HttpClient::DownloadVersionApi());
    Ask(HttpClient::AuthNewApi());
    Ask(HttpClient::DownloadMasterDataApi(Ask(HttpClient::AuthLoginApi()).NeedPart("m").NeedText("h")));
    PlayTutorial();
    Ask(HttpClient::GetDailyInfoApi());
    Ask(HttpClient::GetWeeklyMissionApi());
    ExpectAllInStep();

    // Goods
    constexpr int kTicketS = 20;  // and SS after it
    for (const auto& mission : MasterMissionModel::Get()->FindAll())
        if (mission->Enable() && mission->RewardItemId() >= kTicketS)
            Ask(HttpClient::CompleteMissionApi(mission->Id()));
    Ask(HttpClient::GetInboxItemListApi(0));
    Ask(HttpClient::GachaGroupApi());
    const auto tickets =
        UserInboxModel::Get()->FindAllWhere([](const auto& gift) { return gift.RelationId() >= kTicketS; });
    for (const auto& ticket : tickets) {  // a battle costs as much as they bring in
        Ask(HttpClient::ReceiveInboxItemApi(ticket->Id()));
        Ask(HttpClient::SellApi(GlobalValue::gachaUserRacerIdList, 0));
    }
    Ask(HttpClient::DiscardInboxItemApi(UserInboxModel::Get()->First()->Id()));
    Ask(HttpClient::ReceiveAllInboxItemApi());
    Ask(HttpClient::GetInboxHistoryListApi());
    EXPECT_GT(UserInboxHistoryModel::Count(), 2);
    Ask(HttpClient::PurchaseItemApi(1));
    Ask(HttpClient::GiveGemApi(1));
    Ask(HttpClient::GachaApi(3));
    Ask(HttpClient::GetUserDataSetApi());

    // Friends; they answer within the month
    Ask(HttpClient::SearchFriendApi("AJISAI444"));
    EXPECT_EQ(SearchFriendModel::Count(), 1);
    Ask(HttpClient::InviteFriendApi("AJISAI444"));
    Ask(HttpClient::InviteFriendApi("TSUYU6666"));
    Ask(HttpClient::GetFriendListApi());
    Ask(HttpClient::CancelRequestApi("TSUYU6666"));
    EXPECT_EQ(GameUserFriendModel::Count(), 1);
    Ask(HttpClient::GetFriendAfterRace());

    // Care
    Ask(HttpClient::TrainingApi(Slug(), 2));
    Ask(HttpClient::FeedItemApi(Slug(), kWater));
    Ask(HttpClient::FeedBuyApi(Slug(), kWater + 1));
    Race();
    Ask(HttpClient::RecoverExhaustionUseVirtualCurrency(Slug(), kSpa));
    Ask(HttpClient::RecoverExhaustion(Slug(), kMonthOff));
    EXPECT_TRUE(Slugs()->FindById(Slug())->IsResting());
    Ask(HttpClient::RecoverActivePointApi());
    Ask(HttpClient::RecoverActivePointByPtApi());
    Ask(HttpClient::ChangeCrownNameApi("ツユ", true));
    Ask(HttpClient::ChangeOwnerImageApi(Slug()));
    ExpectAllInStep();

    // Breeding
    const int foal = Slugs()->FindAllFetus().at(0)->Id(), broodmare = Slugs()->FindAllBroodMare().at(0)->Id();
    LetPass(kUntilBirth);
    Ask(HttpClient::GiveBirthApi("シズクヒメ", foal));
    LetPass(1);
    Ask(HttpClient::ExtendStableApi(1));
    Ask(HttpClient::ExtendGrasslandApi(2));
    Ask(HttpClient::PurchaseSaleBroodmareApi(SaleBroodmareModel::Get()->First()->RacerId(), 87));
    EXPECT_TRUE(SaleBroodmareModel::Get()->First()->IsBuy());
    const int sire = std::stoi(Ask(HttpClient::RecommendSireApi(broodmare)).NeedText("id"));
    EXPECT_EQ(Ask(HttpClient::PreBreedInfo(sire, broodmare, 0)).racerName, Slugs()->FindById(sire)->Name());
    Ask(HttpClient::BreedingApi(sire, broodmare, 0));
    const auto sires = Slugs()->FindAllSire();
    Ask(HttpClient::RecoverEnergyApi(sire, {sires.at(sires.at(0)->Id() == sire)->Id()}));
    Ask(HttpClient::PedigreeApi(101, DataModelEnum::MASTER));
    Ask(HttpClient::PedigreeApi(Slug(), DataModelEnum::USER));
    EXPECT_EQ(GameRacerPedigreeModel::Count(), 14);
    ExpectAllInStep();

    // Battles
    const DateTime now = ServerTime::UtcNow(), start = now.AddSeconds(600);
    GameBattleCreateModel::Get()->Initialize();
    GameBattleCreateModel::Get()->UpdateByHour(start.parts().hour + (start.parts().day == now.parts().day ? 0 : 24));
    GameBattleCreateModel::Get()->UpdateByMinute(start.parts().minute);
    Ask(HttpClient::RegisterBattleUserRacerApi(Slug(), static_cast<int>(BattleRegisterTypeEnum::FAVORITE)));
    const int entry = UserBattleRacerModel::First()->Id();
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
    Ask(HttpClient::StartBattleRacersApi(UserBattleModel::First()->Id(), entry));
    EXPECT_EQ(UserHoldRaceModel::Get()->First()->PlayerRacer()->Id(), Slug());
    EXPECT_EQ(UserHoldRaceModel::Get()->First()->MasterRaceCard()->RacecourseEntity(),
              UserBattleModel::First()->MasterRacecouse());
    Ask(HttpClient::SaveRaceResultApi(UserBattleModel::First()->Id(), 1));
    EXPECT_TRUE(UserBattleModel::First()->IsHavingResult());
    for (const MissionEnum done : {MissionEnum::RecordBattle, MissionEnum::RaceBattle, MissionEnum::WinBattle})
        EXPECT_EQ(GameUserMissionModel::Get()->FindById(static_cast<int>(done))->MissionStatusType(),
                  MissionStatusEnum::Cleared);
    Ask(HttpClient::UnRegisterSlugApi(entry));
    EXPECT_EQ(UserBattleRacerModel::Count(), 0);

    Ask(HttpClient::GetFriendListApi());
    Ask(HttpClient::CancelFriendApi("AJISAI444"));
    LetPass(kUntilItCanRace);
    Ask(HttpClient::GetFriendListApi());
    const auto visitors = GameUserFriendModel::Get()->FindAllInvitedFriends();
    Ask(HttpClient::AcceptFriendApi(visitors.at(0)->UserId()));
    Ask(HttpClient::DeclineFriendApi(visitors.at(1)->UserId()));
    Ask(HttpClient::DeclineAllFriendApi());
    EXPECT_EQ(GameUserFriendModel::Count(), 1);

    // Farewells
    Ask(HttpClient::ChildToRacerApi(foal));
    Ask(HttpClient::SireRacerToParentApi(Slug(), true));
    Ask(HttpClient::RetireApi(broodmare));
    Ask(HttpClient::BroodmareRacerToParentApi(foal));
    Ask(HttpClient::MultipleRetireApi({foal}));
    Ask(HttpClient::GetInboxItemListApi(0));  // a month may bring a letter, and does not tell
    ExpectAllInStep();
}
