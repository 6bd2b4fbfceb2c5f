/*
 * Checks the broodmares for sale, which change with the game month and remember who was bought.
 * The constructor fills the start month, the racers and the time slots. Initialize reads the
 * user's month and builds the offers from these, so the user has to be stored first.
 */
#include "data/SaleBroodmareModel.h"

#include "data/UserModel.h"
#include "store/StoreTest.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterGameConstantModel.h"
#include "store/master/MasterSaleRacerTimeSlotModel.h"

struct SaleBroodmareModelTest : StoreTest {
    SaleBroodmareModelTest()
    {
        Have<MasterGameConstantModel>(R"([{"id": 1, "key": "INITIAL_ELAPSED_GAME_TIME", "value": "5"}])");
        Have<MasterBaseRacerModel>(R"([{"id": 31, "rarityId": 7}, {"id": 32, "rarityId": 1},
                                       {"id": 33, "rarityId": 3}, {"id": 34, "rarityId": 1}])");
        Have<MasterSaleRacerTimeSlotModel>(R"([
            {"id": 1, "timeSlotId": 1, "racerId": 31}, {"id": 2, "timeSlotId": 1, "racerId": 32},
            {"id": 3, "timeSlotId": 16, "racerId": 33}, {"id": 4, "timeSlotId": 1, "racerId": 33},
            {"id": 5, "timeSlotId": 1, "racerId": 34}, {"id": 6, "timeSlotId": 1, "racerId": 31}])");
    }

    // Writes each offer as its number and its racer, with an exclamation mark for one that is
    // bought.
    static std::string Offers()
    {
        std::string offers;
        for (const auto& offer : SaleBroodmareModel::Get()->FindAll())
            offers += std::to_string(offer->Id()) + ":" + std::to_string(offer->RacerId()) + (offer->IsBuy() ? "! " : " ");
        return offers;
    }
};

TEST_F(SaleBroodmareModelTest, ChangesWithTheMonths)
{
    // The slot is counted from the start month 5: month 20 is 20 - 5 + 1 = 16, and month 21 begins
    // again with slot 1. Month 4 is before the start and offers nobody. Offers are sorted by
    // rarity, with equals in slot order, and then numbered from 0, so 32 and 34 come first and 31
    // last.
    const struct { int month; std::string offers; } cases[] = {
        {4, ""}, {5, "0:32 1:34 2:33 3:31 4:31 "}, {20, "0:33 "}, {21, "0:32 1:34 2:33 3:31 4:31 "}};
    for (const auto& [month, offers] : cases) {
        UserModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"egt", month}});
        SaleBroodmareModel::Get()->Initialize();
        EXPECT_EQ(Offers(), offers) << month;
    }
}

TEST_F(SaleBroodmareModelTest, RemembersWhoWasBought)
{
    Have<UserModel>(R"({"id": 1, "egt": 5})");
    SaleBroodmareModel::Get()->Initialize();
    // Racer 31 is on offer twice, and one purchase marks just the first of the two.
    SaleBroodmareModel::Get()->UpdateBuyBroodmare(31);
    // A racer who is not on offer changes nothing.
    SaleBroodmareModel::Get()->UpdateBuyBroodmare(99);
    CacheManager::ClearAllCacheClass();
    // Loads into an emptied cache, so the mark must have been saved by the purchase itself.
    SaleBroodmareModel::Get()->Load();
    EXPECT_EQ(Offers(), "0:32 1:34 2:33 3:31! 4:31 ");
}
