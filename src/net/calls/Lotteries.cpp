/*
 * Draws slugs and lists the lotteries on offer. A draw goes into the tables and also into two
 * global lists, which ForgetDrawn empties beforehand, so that they hold the latest draw alone. The
 * lists run in parallel: the same index means the same slug.
 */
#include "data/DailyGachaModel.h"
#include "data/GachaGroupModel.h"
#include "data/GachaModel.h"
#include "data/UserRacerInbredFactorModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerSkillModel.h"
#include "framework/state/GlobalValue.h"
#include "net/HttpClient.h"
#include "net/TableSteps.h"

namespace {
void ForgetDrawn()
{
    GlobalValue::gachaUserRacerIdList.clear();
    GlobalValue::gachaUserRacerIsFreshlyAcquiredList.clear();
}

// Does not save: calls that use this also have steps for these tables.
void TakeDrawn(const ValueList& draw)
{
    for (const Value& drawn : draw) {
        const JsonClass parts(drawn), racer = parts.NeedPart("ur");
        UserRacerModel::Get()->UpdateAndAdd(parts["ur"]);
        UserRacerSkillModel::Get()->UpdateAndAdd(parts["urs"]);
        UserRacerInbredFactorModel::Get()->UpdateAndAdd(parts["urif"]);
        GlobalValue::gachaUserRacerIdList.push_back(racer.NeedId());
        const Value& isNew = racer["ifac"];  // may be missing in a player's first draw
        // Both lists must grow by one for each slug. A missing `ifac` counts as new, and otherwise
        // its value decides.
        GlobalValue::gachaUserRacerIsFreshlyAcquiredList.push_back(isNew.IsNull() ||
                                                                   StoredRow::Convert<bool>(isNew, "ifac"));
    }
}
}

const Step HttpClient::Drawn{[](const Reply& reply) { TakeDrawn(reply.NeedList("url")); }};

// Taking a ticket from the inbox draws at once.
const Step HttpClient::Ticket{[](const Reply& reply) {
    const auto draws = reply.GetList("ga");
    // Most entries are no tickets. Returning here keeps the lists of the last draw.
    if (!draws || draws->empty()) return;
    ForgetDrawn();
    TakeDrawn(JsonClass(draws->front()).NeedList("url"));
}};

Stream<JsonClass> HttpClient::GachaApi(int gachaId)
{
    static constexpr Api<JsonClass(int gachaId)> kDraw{
        "GET g/r/{0}", {Drawn, Racers, Skills, Factors, Items, Currency}};
    // Emptied before the call, so that a failed draw does not show the slugs of the previous one.
    ForgetDrawn();
    GlobalValue::selectGachaId = gachaId;
    return kDraw(gachaId);
}

// The tutorial's draw uses up the free draw of that day.
Stream<JsonClass> HttpClient::Phase7()
{
    static constexpr Api<JsonClass()> kDraw{
        "POST t/p7", {Drawn, Racers, Skills, Factors, Items, Currency, OwnerRow}};
    ForgetDrawn();
    // Marks the daily draw as used when the reply has arrived, not when the call is sent.
    return kDraw().Do([] { DailyGachaModel::Get()->SetExecuted(); });
}

const Step HttpClient::Lotteries{[](const Reply& reply) {
    GachaBonusPackModel::Get()->UpdateAndAdd(reply["gbp"]);
    for (const Value& offer : reply.NeedList("gc")) {
        const JsonClass parts(offer), group = parts.NeedPart("gg");
        GachaGroupModel::Get()->UpdateAndAdd(parts["gg"]);
        for (const Value& lottery : parts.NeedList("g")) {
            const int id = JsonClass(lottery).NeedId();
            // The reply nests lotteries within their group, but the table is flat, so the ids are
            // written into the row before it is stored. Lottery 12 in group 3 gets gachaGroupId 3
            // and gachaId 12.
            lottery.Map()->Set("gachaGroupId", group["id"]);
            lottery.Map()->Set("gachaId", id);
            GachaModel::Get()->UpdateAndAdd(lottery);
        }
    }
}};
