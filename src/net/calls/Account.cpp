/*
 * Signs the player in, moves a farm to another device and fetches tables again. AccountCall builds
 * the requests that describe the device, and the `apply` function of a call writes the reply into
 * the local tables. Where a table is replaced, TakeWhole looks for the new rows before it deletes
 * the old ones. The steps at the end use the same TakeWhole for the tables of a purchase or for a
 * single named table.
 */
#include <strings.h>

#include "data/GameUserMissionModel.h"
#include "data/UserAccountModel.h"
#include "data/UserCompletedMissionModel.h"
#include "data/UserRacerEventModel.h"
#include "framework/AppDefine.h"
#include "net/BaseHttpClient.h"
#include "net/CallHeaders.h"
#include "net/EscapePath.h"
#include "net/GameException.h"
#include "net/HttpClient.h"
#include "net/LocalData.h"
#include "net/LocalServer.h"
#include "store/cipher/Base64.h"
#include "store/cipher/SecretBytes.h"

namespace {
// A call that tells more about the device than others. For `own`, see CallHeaders.
BaseHttpClient::Call AccountCall(const char* method, const std::string& path,
                                 std::initializer_list<const char*> headers, const ValueMap& own = {})
{
    constexpr const char* kNothing = "0";
    BaseHttpClient::Call call{.request = {method, AppDefine::REQUEST_URI() + path, CallHeaders(headers, own), {}}};
    // Calls other than GET carry the body "0" instead of an empty one.
    if (call.request.method != "GET") call.request.body = kNothing;
    const std::string secret = LocalServer::Secret();
    if (!secret.empty()) call.request.headers.emplace_back("ss", secret);
    return call;
}

// The account is the row with id 0. Setting the id here lets callers pass just the fields that
// change.
void UpdateAccount(ValueMap values)
{
    values.Set("id", 0);
    UserAccountModel::Get()->UpdateAndSave(std::move(values));
}

void NeedRows(const Step& step, const JsonClass& reply)
{
    if (reply[step.rows].IsNull()) throw ValueError(ValueError::Kind::MissingKey, step.rows);
}

// Replaces a table with the server's rows: the rows on this device may be outdated.
void TakeWhole(const Step& step, const Reply& reply)
{
    // Must come first: after DeleteAll, a missing key would leave an empty table.
    NeedRows(step, reply);
    step.table()->DeleteAll();
    step.apply(reply);
    step.table()->Save();
}

void UpdateVersion(const JsonClass& reply)
{
    const JsonClass version = reply.NeedPart("c");
    // Upper and lower case are equal here: "true" and "True" both force the update, while other
    // texts, such as "1", do not.
    const bool isForced = strcasecmp(version.NeedText("f").c_str(), "true") == 0;
    UserAccountModel::Get()->UpdateVersionFlag(version.NeedText("b"), isForced);
}

void UpdateCode(const JsonClass& reply)
{
    // The three texts are read before UpdateAccount runs, so a reply that lacks one of them
    // changes nothing.
    UpdateAccount({{"token", reply.NeedText("at")},
                   {"continuationCode", reply.NeedText("cnc")},
                   {"continuationExpire", reply.NeedText("et")}});
}
}

Stream<JsonClass> HttpClient::AskForAccount(const char* path)
{
    // Made on this device and sent in the header `cp`. The `apply` function holds a copy, so that
    // the password is stored together with the token and client code that the server returns for
    // it.
    const std::string password = SecretText(CLIENT_PASSWORD_LENGTH);
    auto call = AccountCall("POST", path,
                            {"Content-Type", "cp", "ct", "co", "cn", "cv", "cb", "mv", "Accept-Encoding"},
                            {{"cp", password}});
    call.needsTitle = true;
    call.apply = [password](const JsonClass& reply) {
        if (!reply["none"].IsNull()) return;  // no farm to open again
        UpdateAccount({{"clientPassword", password},
                       {"token", reply.NeedText("at")},
                       {"clientCode", reply.NeedText("cc")}});
        UpdateVersion(reply);
        WeeklyMission.apply({reply, {}});
    };
    return BaseHttpClient::WithErrorHandling(call);
}

Stream<JsonClass> HttpClient::AuthNewApi() { return AskForAccount("a"); }
Stream<JsonClass> HttpClient::OpenFarmAgainApi() { return AskForAccount("a/r"); }

Stream<JsonClass> HttpClient::AuthLoginApi()
{
    auto call = AccountCall("POST", "a/l", {"Content-Type", "cc", "cp", "cv", "cb", "mv", "Accept-Encoding"});
    call.apply = [](const JsonClass& reply) {
        // There may be no account yet, and then `copies` is not stored.
        const auto account = UserAccountModel::Get()->First();
        // A new player is not told that the server has used its copy before.
        if (account && account->IsNew()) UpdateAccount({{"copies", reply["copies"]}});
        UpdateVersion(reply);
        UpdateAccount({{"token", reply.NeedText("at")}});
        UserAccountModel::Get()->UpdateAndAdd(reply["ulb"]);
        WeeklyMission.apply({reply, {}});
    };
    return BaseHttpClient::WithErrorHandling(call);
}

Stream<Unit> HttpClient::ContactFormApi(const std::string& json)
{
    return BaseHttpClient::WithErrorHandling(
               {.request = {"POST", AppDefine::HELP_POST_URI() + "requests.json",
                            {{"Content-Type", "application/json"},
                             {"AUTHORIZATION", "Basic " + Base64::Encode(AppDefine::HELP_AUTH())}},
                            json},
                .form = ReplyForm::Letter,
                .isAside = true})
        .AsUnit();
}

// ---- To another device

Stream<JsonClass> HttpClient::CreateContinuationCodeApi(const std::string& password)
{
    auto call = AccountCall("GET", "c", {"Content-Type", "at", "p", "Accept-Encoding"}, {{"p", password}});
    call.needsTitle = true;
    call.apply = [password](const JsonClass& reply) {
        // Throws if the reply lacks a part of the code, so the new password below is not stored
        // without its code.
        UpdateCode(reply);
        UpdateAccount({{"continuationPassword", password}});
        GameUserMissionModel::Get()->ClearMission(MissionEnum::RegistBackup);
    };
    return BaseHttpClient::WithErrorHandling(call);
}

const Step HttpClient::BackUpCode{UpdateCode};

Stream<JsonClass> HttpClient::ExecuteContinuationApi(const std::string& id, const std::string& password)
{
    // Without an account no request is built. The caller gets a stream that fails with this
    // exception.
    if (!UserAccountModel::Get()->First())
        return Stream<JsonClass>::Failure(std::make_exception_ptr(GameException({}, "ユーザーが見つかりません。")));
    auto call = AccountCall("PUT", "c/" + EscapePath(id),
                            {"Content-Type", "at", "ct", "co", "cn", "cv", "cb", "p", "mv", "Accept-Encoding"},
                            {{"p", password}});
    call.needsTitle = true;
    // This call has no `apply`, so it writes no table itself. GetAllUserDataApi is the one that
    // takes token, client code and password out of a continuation.
    return BaseHttpClient::WithErrorHandling(call);
}

Stream<JsonClass> HttpClient::GetAllUserDataApi(const JsonClass& continuation)
{
    // Asks with the token from the continuation, not with the one in this device's account.
    auto call = AccountCall("GET", "rd/u/a", {"Content-Type", "at", "Accept-Encoding"}, {{"at", continuation["at"]}});
    call.apply = [continuation](const JsonClass& reply) {
        // The lines up to MoveTo only read and check. If the token, the version part, the list `u`
        // or the rows of a player table are missing, they throw before the farm on this device is
        // touched.
        const ValueMap account{{"id", 0},
                               {"token", continuation.NeedText("at")},
                               {"clientCode", continuation.NeedText("cc")},
                               {"clientPassword", continuation.NeedText("cp")}};
        // The result is not needed yet. UpdateVersion reads this part last, when the tables are
        // already replaced, so a missing one must show up here.
        continuation.NeedPart("c");
        // An empty list is not null, so NeedRows alone would let it pass.
        if (reply.NeedList("u").empty()) throw ValueError(ValueError::Kind::MissingValue, "u");
        // Checks the tables in a loop of its own. With just the check in TakeWhole, a gap in the
        // last table would be noticed after the others were overwritten.
        for (const Step* const table : PlayerTables) NeedRows(*table, reply);

        LocalData::MoveTo(account);
        for (const Step* const table : PlayerTables) TakeWhole(*table, {reply, {}});
        UserRacerEventModel::Get()->UpdateAndSave(reply["ue"]);
        Jockeys.apply({reply, {}});
        BattlesAnew.apply({reply, {}});
        UpdateVersion(continuation);
    };
    return BaseHttpClient::WithErrorHandling(call);
}

Stream<std::string> HttpClient::ConfirmContinuationApi(const std::string& id, const std::string& password,
                                                       const std::string& oldToken)
{
    auto call = AccountCall("POST", "c/" + EscapePath(id), {"Content-Type", "at", "p", "Accept-Encoding"},
                            {{"at", oldToken}, {"p", password}});
    call.changesTables = true;
    // Stands before the call, while the matching Save runs once the reply's rows are merged. If
    // the reply is lost, that Save does not happen.
    Currency.table()->UpdateInProgress();
    call.apply = [](const JsonClass& reply) {
        Currency.apply({reply, {}});
        Currency.table()->Save();
    };
    return BaseHttpClient::WithErrorHandling(call).Select([](const JsonClass& reply) {
        return reply.NeedText("status");
    });
}

// ---- Fetching tables again

const std::initializer_list<const Step*> HttpClient::PlayerTables{
    &Skills, &OwnerRow, &Inbox, &Weather, &Factors, &Records, &HeldRace,
    &FriendLinks, &Racers, &CompletedMissions, &Pregnancies, &Currency, &Items};

// The tables that a purchase changes.
const Step HttpClient::Purse{[](const Reply& reply) {
    for (const Step* const table : {&OwnerRow, &Items, &Currency}) TakeWhole(*table, reply);
}};

// The call's first argument is the name of the table to replace. Two names bring more work: the
// held race also replaces the awakening skills, and the completed missions correct the progress
// that this device keeps for its missions.
const Step HttpClient::OneTable{[](const Reply& reply) {
    for (const Step* const table : PlayerTables)
        if (table->table()->TableName() == reply.TextArgument(0)) TakeWhole(*table, reply);
    if (reply.TextArgument(0) == HeldRace.table()->TableName()) TakeWhole(AwakeningSkills, reply);  // for the race
    // Reads the rows that TakeWhole has just stored, so this part must stay below the loop.
    const auto completed = UserCompletedMissionModel::Get();
    if (reply.TextArgument(0) != completed->TableName()) return;
    using enum MissionStatusEnum;
    // For example, mission 5 is Received here but has no completed row, so it becomes Opened.
    // Mission 7 has a row with its reward received, so the second loop sets it to Received.
    const auto missions = GameUserMissionModel::Get();
    // If the server has lost data, it no longer knows some rewards. These missions can be fulfilled again.
    for (const auto& mission : missions->FindAll())
        if (mission->MissionStatusType() == Received && !completed->FindByMissionId(mission->MissionId()))
            missions->UpdateOnlyMissionStatus(mission->MissionId(), Opened);
    // The other direction: a reward that the server has on record counts as received here too,
    // even if this device missed it.
    for (const auto& mission : completed->FindAll())
        if (mission->IsRewardReceived()) missions->UpdateOnlyMissionStatus(mission->MissionId(), Received);
    missions->Save();
}};
