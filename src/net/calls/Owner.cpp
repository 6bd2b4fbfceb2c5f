/*
 * Handles what happens to the owner: login bonus, weekly missions, action points and the change of
 * month. Steps write the reply into the tables, and the calls then read their result from there or
 * from GlobalValue. This works because Select runs after the steps.
 */
#include "data/SaleBroodmareModel.h"
#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserWeeklyMissionModel.h"
#include "framework/ExNumber.h"
#include "framework/state/GlobalValue.h"
#include "net/HttpClient.h"
#include "net/TableSteps.h"

const Step HttpClient::LoginBonus{[](const Reply& reply) {
    const JsonClass bonus = reply.NeedPart("lb");
    UserAccountModel::Get()->UpdateLoginBonus(ExNumber::ToInt(bonus.NeedText("cbi"), 0),
                                              ExNumber::ToInt(bonus.NeedText("tbi"), 0));
}};

const Step HttpClient::WeeklyMission{[](const Reply& reply) {
    // Several calls share this step, and a reply without missions must not delete the current
    // ones.
    if (reply["wm"].IsNull()) return;
    UserWeeklyMissionModel::Get()->DeleteAll();
    UserWeeklyMissionModel::Get()->UpdateAndAdd(reply["wm"]);
}};

const Step HttpClient::ActionPoints{[](const Reply&) { UserModel::Player()->InitializeActionPoint(); }};

Stream<GameStateEnum> HttpClient::UpdateGameStateHomeApi()
{
    static constexpr Api<void()> kGoHome{"PUT u/h", {OwnerRow}};
    // Reads the state from the player's row, which OwnerRow has just updated.
    return kGoHome().Select([] { return UserModel::Player()->GameStateType(); });
}

// ---- The next month

const Step HttpClient::Retired{
    [](const Reply& reply) {
        const auto racers = UserRacerModel::Get();
        GlobalValue::_retireUserRacerList.clear();
        for (const int id : reply.NeedIds("rtr")) {
            // The row is put into the list before it is deleted from the table, because it could
            // not be found afterwards. Ids unknown to this device are skipped.
            if (const auto racer = racers->FindById(id)) GlobalValue::_retireUserRacerList.push_back(racer);
            racers->DeleteById(id);
        }
    },
    TableSteps::Table<UserRacerModel>};

const Step HttpClient::BroodmareOffers{[](const Reply&) { SaleBroodmareModel::Get()->Initialize(); }};

Stream<std::vector<Row<UserRacerEntity>>> HttpClient::AdvanceMonthApi()
{
    // Retired stands after Racers, so the rows it sets aside already have this month's changes.
    static constexpr Api<void()> kNextMonth{
        "POST u/m", {OwnerRow, Racers, Weather, Retired, BroodmareOffers, Inbox, Visitors}};
    return kNextMonth().Select([] { return GlobalValue::_retireUserRacerList; });
}

// ---- Items that are too old

void HttpClient::DeleteExpiredItemApi(const Ids& idList)
{
    // Has no steps, so the reply changes no table.
    static constexpr Api<void(Ids idList)> kThrowAway{"DELETE u/ui/ds", {"ids"}, {}};
    kThrowAway.SendAside(idList);
}
