/*
 * Looks for tables whose mark in the preferences is still 1 and fetches them one after another,
 * stopping at the first failure. The battle tables keep their state elsewhere, so they are asked
 * separately and fetched together at the end.
 */
#include "net/UnsavedTables.h"

#include "data/UserBattleMemberModel.h"
#include "data/UserBattleModel.h"
#include "data/UserBattleRacerModel.h"
#include "framework/ExNumber.h"
#include "net/HttpClient.h"
#include "store/PlayerPrefRepository.h"
#include "store/db/Transaction.h"

namespace {
std::vector<std::string> Names()
{
    std::vector<std::string> names;
    for (const auto& mark : PlayerPrefRepository::FindAllByCategory("database"))
        if (ExNumber::ToInt(mark->Value(), 0) == 1 && (mark->Key().starts_with("user_") || mark->Key() == "users"))
            names.push_back(mark->Key());
    return names;
}

bool AreBattlesUnsaved()
{
    using Velko::DB::Transaction::IsInProgress;
    return IsInProgress<UserBattleEntity>() || IsInProgress<UserBattleMemberEntity>() ||
           IsInProgress<UserBattleRacerEntity>();
}
}

RoutineOf<bool> UnsavedTables::Fetch()
{
    // Names builds its own list, so this loop does not depend on marks that change during the
    // calls.
    for (const std::string& name : Names()) {
        const bool isPurse = name == "user_virtual_currency";  // fetched together with what it has bought
        const auto reply = co_await (isPurse ? HttpClient::GetUserDataSetApi() : HttpClient::GetUserDataApi(name));
        if (!reply) co_return false;
    }
    // Without unsaved battles this is true at once, and no call is made.
    co_return !AreBattlesUnsaved() || co_await HttpClient::GetBattlesApi();
}
