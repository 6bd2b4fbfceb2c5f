#include "data/GameUserMissionModel.h"
#include "data/UserAccountModel.h"
#include "engine/Log.h"
#include "framework/AppDefine.h"
#include "framework/StringUtil.h"
#include "net/BaseHttpClient.h"
#include "net/CallHeaders.h"
#include "net/HttpClient.h"
#include "net/VersionModel.h"
#include "store/master/MasterMissionModel.h"
#include "store/master/MasterTables.h"

namespace {
// No stale copy on the way has this address.
std::string Fresh(const std::string& address) { return address + "?" + StringUtil::GetRandomString(8); }

// Those that are new are open; how far the player is with the others stands in their file.
void OpenMissions()
{
    const auto missions = GameUserMissionModel::Get();
    try {
        missions->Load();
    } catch (const std::runtime_error& error) {
        Log::Error(error.what());  // all are open again
    }
    if (GameUserMissionModel::Count() != MasterMissionModel::Count()) missions->Initalize();
}
}

Stream<JsonClass> HttpClient::DownloadMasterDataApi(const std::string& newMasterHash)
{
    return BaseHttpClient::WithErrorHandling(
        {.request = {"GET", Fresh(AppDefine::DOWNLOAD_REQUEST() + "encryptMasterData.json"),
                     CallHeaders({"Accept-Encoding"}), {}},
         .form = ReplyForm::MasterData,
         .needsTitle = true,
         .apply = [newMasterHash](const JsonClass& reply) {
             MasterTables::Apply(reply.NeedDictionary());
             OpenMissions();
             // Last: a download that was cut off is begun again.
             UserAccountModel::Get()->UpdateAndSave(ValueMap{{"id", 0}, {"masterHash", newMasterHash}});
         }});
}

Stream<JsonClass> HttpClient::DownloadVersionApi()
{
    return BaseHttpClient::WithErrorHandling(
        {.request = {"GET", Fresh(AppDefine::VERSION_URI() + "version.json"), {}, {}},
         .form = ReplyForm::Plain,
         .needsTitle = true,
         .apply = [](const JsonClass& reply) { VersionModel::Get()->UpdateAndSave(reply["version-android"]); }});
}
