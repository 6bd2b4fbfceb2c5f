/*
 * Checks the places of a race, the prize text and the way results survive a trip through the
 * server. Finish fills the table with finishers and their margins, and CalculateRealOrder then
 * turns the order of arrival into shared places and sorts the table. Errors it reports are caught
 * in a string, so the tests can also demand that there are none.
 */
#include "data/RaceResultModel.h"

#include "data/UserHoldRaceModel.h"
#include "engine/App.h"
#include "framework/DebugTools.h"
#include "store/StoreTest.h"

namespace {
struct RaceResultModelTest : StoreTest {
    App app;
    std::shared_ptr<RaceResultModel> results = RaceResultModel::Get();
    std::string error;

    RaceResultModelTest()
    {
        // Stands in for the error window and captures this, so it is cleared again in the
        // destructor.
        DebugManager::CreateErrorWindow = [this](const std::string& message) {
            error += message;
            return Object::Make("window");
        };
    }
    ~RaceResultModelTest() override { DebugManager::CreateErrorWindow = nullptr; }

    // Adds the last finisher first, so that the table is not in the order of arrival.
    void Finish(const std::vector<float>& margins)
    {
        for (std::size_t i = margins.size(); i > 0; --i)
            results->UpdateAndAdd(ValueMap{{"id", static_cast<int>(13 - i)}, {"order", static_cast<int>(i)},
                                           {"goaledMargin", margins[i - 1]}, {"racerTypeId", i == 5 ? 1 : 2}});
    }
    std::string RealOrders()
    {
        std::string orders;
        for (const auto& finisher : results->FindAllByOrder()) orders += std::to_string(finisher->RealOrder()) + " ";
        return orders;
    }
};
}

TEST_F(RaceResultModelTest, WhoArrivesTogetherSharesAPlace)
{
    Finish({0, 1, 0.5f, 0, 0, 2, 1, 1, 1, 1, 1, 1});
    EXPECT_EQ(results->FindPlayer()->Id(), 8);
    EXPECT_EQ(results->FindByOrder(1)->Id(), 12);
    EXPECT_EQ(Ids(results->FindTop(3)), "12 11 10");
    // Asking for more than have run gives those there are.
    EXPECT_EQ(results->FindTop(20).size(), 12u);
    EXPECT_EQ(results->First()->Id(), 1);
    results->CalculateRealOrder();
    // Numbers 4 and 5 have a margin of 0 and share place 3 with the one in front. The next place
    // is 6, as the shared ones still count.
    EXPECT_EQ(RealOrders(), "1 2 3 3 3 6 7 8 9 10 11 12 ");
    EXPECT_EQ(results->First()->Id(), 12);  // now sorted for the list on the result screen
    EXPECT_EQ(results->FindByOrder(4)->goaledMarginToString(), "同着");

    // The same ids come again, so the rows are updated and the places have to be worked out
    // afresh. Here the tie begins with the winner.
    Finish({0, 0, 0, 2, 1, 1, 1, 1, 1, 1, 1, 1});
    results->CalculateRealOrder();
    EXPECT_EQ(RealOrders(), "1 1 1 4 5 6 7 8 9 10 11 12 ");
    EXPECT_EQ(error, "");
}

TEST_F(RaceResultModelTest, FewerMayRun)
{
    Finish({0});
    results->CalculateRealOrder();
    EXPECT_EQ(RealOrders(), "1 ");
    // Adds three finishers and updates the winner from before, so four are in the table.
    Finish({0, 0, 0, 0.1f});
    results->CalculateRealOrder();
    EXPECT_EQ(RealOrders(), "1 1 1 4 ");
    EXPECT_EQ(error, "");
}

TEST_F(RaceResultModelTest, AMissingFinisherIsReported)
{
    results->CalculateRealOrder();
    // Reports the number of rows and the first order that is not found, here already 1 as the
    // table is empty.
    EXPECT_EQ(error, "RaceResultModel FindAll Count: 0\nraceResultがない: i = 1");

    error.clear();
    Finish({0, 1, 0, 1});
    results->DeleteById(results->FindByOrder(3)->Id());
    results->CalculateRealOrder();
    EXPECT_EQ(error, "RaceResultModel FindAll Count: 3\nraceResultがない: i = 3");
    // With a finisher missing no places are given, not even to those in front of the gap.
    EXPECT_EQ(RealOrders(), "0 0 0 ");
}

TEST_F(RaceResultModelTest, OnlyTheFirstFiveWinMoney)
{
    // The limit is tested on both sides: place 5 still gets the prize and place 6 gets the text
    // without one.
    Have<RaceResultModel>(R"([{"id": 1, "realOrder": 5}, {"id": 2, "realOrder": 6}])");
    EXPECT_EQ(results->FindByNumber(1)->ResultText("30万G"), "5着　賞金　30万Gを\n獲得しました！");
    EXPECT_EQ(results->FindByNumber(2)->ResultText("30万G"), "獲得した賞金はありません。");
}

TEST_F(RaceResultModelTest, ComesBackFromTheServer)
{
    Finish({0, 0.1f});
    ValueList rows;
    for (const auto& finisher : results->FindAll()) rows.push_back(finisher->StoredFields());
    // The rows travel as JSON text inside a field of the saved row, under the key rrl.
    UserSaveRaceResultModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"tsi", Json::Write(ValueMap{{"rrl", rows}})}});

    results->DeleteAll();
    results->InitializeField(UserSaveRaceResultModel::Get()->First()->RaceResultList());
    EXPECT_EQ(Ids(results->FindAll()), "11 12");
    // The margin must come back exactly, as 0 decides about a tie and a small gap may not turn
    // into one.
    EXPECT_EQ(results->First()->GoaledMargin(), 0.1f);
}
