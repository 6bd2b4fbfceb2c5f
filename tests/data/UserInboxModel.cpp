/*
 * Checks how inbox entries present themselves and which of them the inbox and its history list. An
 * entry has a kind and an id, and the kind decides whether the id is looked up among items or base
 * racers. Lists are filtered by the entry's state, and the history is also sorted and cut to a
 * limit taken from the game constants. Times are stored nine hours behind the ones shown.
 */
#include "data/UserInboxModel.h"

#include "engine/App.h"
#include "store/StoreTest.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterGameConstantModel.h"
#include "store/master/MasterItemModel.h"

struct UserInboxModelTest : StoreTest {
    App app;
};

TEST_F(UserInboxModelTest, TellsWhatAnEntryHolds)
{
    // Ids 2 and 7 exist in both tables on purpose, so a lookup in the wrong one shows up as a
    // wrong name.
    Have<MasterItemModel>(R"([{"id": 2, "name": "お金", "unit": "G"}, {"id": 7, "name": "水", "unit": "杯"}])");
    Have<MasterBaseRacerModel>(R"([{"id": 2, "name": "父なめ", "racerClassId": 13},
                                   {"id": 7, "name": "母なめ", "racerClassId": 11}])");
    // Only kind 1 with item 2 gets 万 after the amount; kind 2 shows the same item plainly. A racer
    // counts for receiving all at once only when it is a sire, here class 13, and an unknown racer
    // 9 does not.
    const struct { std::string entry, amount, name, unit; bool isSire, isEnableAllReceive; } cases[] = {
        {R"("r": 1, "ri": 2, "qty": 1500)", "1500万", "お金", "G", false, true},
        {R"("r": 1, "ri": 7, "qty": 1500)", "1500", "水", "杯", false, true},
        {R"("r": 2, "ri": 2, "qty": 15000)", "15000", "お金", "G", false, true},
        {R"("r": 3, "ri": 2, "qty": 1)", "1", "父なめ", "", true, true},
        {R"("r": 3, "ri": 7, "qty": 1)", "1", "母なめ", "", false, false},
        {R"("r": 3, "ri": 9, "qty": 1)", "1", "", "", false, false},
        {R"("r": 4, "ri": 7, "qty": 1)", "1", "水", "杯", false, false},
        {R"("r": 0, "ri": 7, "qty": 1)", "1", "", "", false, false},
    };
    for (const auto& [values, amount, name, unit, isSire, isEnableAllReceive] : cases) {
        Have<UserInboxModel>(R"({"id": 1, )" + values + "}");
        const auto entry = UserInboxModel::Get()->First();
        EXPECT_EQ(entry->AmountToString(), amount) << values;
        EXPECT_EQ(entry->ItemName(), name) << values;
        EXPECT_EQ(entry->ItemUnit(), unit) << values;
        EXPECT_EQ(entry->IsSire(), isSire) << values;
        EXPECT_EQ(entry->IsEnableAllReceive(), isEnableAllReceive) << values;
    }
}

TEST_F(UserInboxModelTest, CountsWhatWaits)
{
    Have<MasterBaseRacerModel>(R"([{"id": 2, "racerClassId": 13}, {"id": 3, "racerClassId": 10}])");
    // Entry 2 has state 1 and no longer waits. Entry 4 has an empty end time and still does. Of
    // the waiting 1, 3 and 4, racer 3 is class 10, which leaves two sires.
    Have<UserInboxModel>(R"([{"id": 1, "r": 3, "ri": 2}, {"id": 2, "r": 3, "ri": 2, "s": 1},
                             {"id": 3, "r": 3, "ri": 3}, {"id": 4, "r": 3, "ri": 2, "et": ""}])");
    EXPECT_EQ(Ids(UserInboxModel::Get()->FindAllNotReceived()), "1 3 4");
    EXPECT_EQ(UserInboxModel::Get()->CountAllNotReceivedSires(), 2);
}

TEST_F(UserInboxModelTest, TellsItsTimes)
{
    Have<UserInboxModel>(R"([
        {"id": 1, "ut": "2017-03-05 15:05:00", "et": "2017-03-05 15:05:00"}, {"id": 2, "et": ""}])");
    // 15:05 on the 5th plus nine hours is 00:05 on the 6th, so the weekday must be taken after the
    // shift. An empty end time prints nothing but compares as the far end of the calendar.
    const auto entry = UserInboxModel::Get()->First(), lasting = UserInboxModel::Get()->FindById(2);
    EXPECT_EQ(entry->UpdateTimeToString(), "03/06(月) 00:05");
    EXPECT_EQ(entry->EndTimeToString(), "有効期限\n03/06(月)00:05");
    EXPECT_EQ(lasting->EndTimeToString(), "");
    EXPECT_EQ(lasting->EndTime().Text("yyyy-MM-dd HH:mm:ss"), "9999-12-31 23:59:59");
}

TEST_F(UserInboxModelTest, TheHistoryShowsTheLatest)
{
    const auto history = UserInboxHistoryModel::Get();
    Have<MasterGameConstantModel>(R"([{"id": 1, "key": "MAX_RECEIVE_MAIL_COUNT", "value": "3"}])");
    // States 1 and 2 belong to the history, 0 and 3 don't. The times of 1, 2 and 4 lie 0.9 seconds
    // apart, so a comparison that cut the difference to whole seconds would see ties. The limit of
    // 3 applies after sorting and drops entry 6, the oldest.
    Have<UserInboxHistoryModel>(R"([
        {"id": 1, "s": 1, "ut": "2017-03-05 10:00:00.9"}, {"id": 2, "s": 2, "ut": "2017-03-05 10:00:01.8"},
        {"id": 3, "s": 3, "ut": "2017-03-09 10:00:00"}, {"id": 4, "s": 1, "ut": "2017-03-05 10:00:02.7"},
        {"id": 5, "s": 0, "ut": "2017-03-09 10:00:00"}, {"id": 6, "s": 1, "ut": "2016-12-31 10:00:00"}])");
    EXPECT_EQ(Ids(history->FindAllHistory()), "1 2 4 6");
    EXPECT_EQ(Ids(history->FindAllHistorySortByUpdateTime()), "4 2 1");
}
