/*
 * Tests how the list of jockeys is sorted, and how the ride is paid for, by fee or by ticket. The
 * tests fill the tables first and then open the screen, which builds its rows and its choice of
 * jockey from them.
 */
#include "raceflow/JockeyChangePresenter.h"

#include "data/UserRaceRecordModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "framework/state/GameDataManager.h"
#include "raceflow/RaceEntryTest.h"
#include "store/master/MasterItemEntity.h"
#include "store/master/MasterJockeyModel.h"
#include "ui/LevelManager2.h"

struct JockeyChangePresenterTest : RaceEntryTest {
    // The ids of the listed jockeys, from the top.
    std::vector<int> Listed()
    {
        std::vector<int> ids;
        for (const auto& row : app.stage().Find("RaceJockeyListScrollView")->Find("Viewport/Content")->Children())
            ids.push_back(std::stoi(row->Name()));
        return ids;
    }
};

TEST_F(JockeyChangePresenterTest, EqualsKeepTheirOrderWhicheverWayTheyAreSorted)
{
    // Leaves six jockeys to sort. Number 6 is without normal listing and without a ticket, so it
    // stays out; number 7 gets in by its ticket alone.
    MasterJockeyModel::Get()->DeleteAll();
    Have<MasterJockeyModel>(R"([{"id": 1, "normalListing": true}, {"id": 2, "normalListing": true},
        {"id": 3, "normalListing": true}, {"id": 5, "normalListing": true}, {"id": 6}, {"id": 7}])");
    Have<UserItemModel>(R"([{"id": 9, "ii": 107, "igi": 107, "qty": 3}])");  // a ticket for the last jockey only
    Have<UserRaceRecordModel>(R"([{"id": 1, "uri": 3, "ji": 5, "ro": 1}, {"id": 2, "uri": 3, "ji": 2, "ro": 4},
                                  {"id": 3, "uri": 8, "ji": 1}])");
    RaceView::CreateRaceJockeyChangeUI();
    Play(0.2);
    // Slug 3 has ridden once each with 5 and 2, and jockey 1's ride was for slug 8, so 2 and 5 tie
    // and come first. Reversing a sorted list would fail here: 7 moves from first to last by
    // tickets, while 1, 2, 3, 5 keep their order.
    const std::pair<const char*, std::vector<int>> sorts[] = {
        {"よく乗る順", {2, 5, 1, 3, 7}}, {"値段が安い順", {1, 2, 3, 5, 7}}, {"チケットの多い順", {7, 1, 2, 3, 5}},
        {"チケットの少ない順", {1, 2, 3, 5, 7}}};
    for (const auto& [name, ids] : sorts) {
        Tap("JockeySort");
        Tap(name);
        Play(0.2);
        EXPECT_EQ(Listed(), ids) << name;
    }
}

TEST_F(JockeyChangePresenterTest, ATicketIsUsedInPlaceOfTheFee)
{
    RaceView::CreateRaceJockeySelectUI();
    Play(0.2);
    EXPECT_TRUE(Sees("依頼料"));
    // The chosen jockey, and so the ticket's item, is known only after the screen has been opened
    // once.
    const int item = GameDataManager::Instance()->_selectJockey->GetMasterItemEntity()->Id();
    UserItemModel::Get()->UpdateAndAdd(ValueMap{{"id", 9}, {"ii", item}, {"igi", item}, {"qty", 3}});
    Tap("もどる");
    RaceView::CreateRaceJockeySelectUI();
    Play(0.2);
    EXPECT_TRUE(Sees("手持ちの券"));
}

TEST_F(JockeyChangePresenterTest, PayingAFeePlaysItsSoundOnlyOnce)
{
    for (const auto& [jockeyId, isPaid] : {std::pair(1, false), std::pair(12, true)}) {
        Have<UserVirtualCurrencyModel>(R"({"id": 1, "p": 10, "f": 30})");
        Have<UserRaceRecordModel>(R"([{"id": 1, "uri": 3, "ji": )" + std::to_string(jockeyId) + "}]");
        Answer("POST r/r", R"({"u": {"id": 1}})");
        RaceView::CreateRaceJockeySelectUI();
        Play(0.2);
        Tap("この騎手で出走");
        Tap("はい");
        Play(0.5);
        EXPECT_EQ(UserVirtualCurrencyModel::Player()->IsPlaySE, !isPaid) << jockeyId;
        // Removes this round's screens, so that the next round's taps reach its own.
        LevelManager2::Instance()->ClearAllUI();
    }
}
