#include "data/GameUserMissionModel.h"
#include "data/UserAccountModel.h"
#include "engine/Log.h"
#include "framework/AppDefine.h"
#include "framework/text/StringUtil.h"
#include "net/BaseHttpClient.h"
#include "net/CallHeaders.h"
#include "net/HttpClient.h"
#include "net/VersionModel.h"
#include "store/master/MasterMissionModel.h"
#include "store/master/MasterTables.h"

namespace {
// Appends random letters, so that no cache returns an old copy.
std::string Fresh(const std::string& address) { return address + "?" + StringUtil::GetRandomString(8); }

// Loads the player's progress in the missions, and opens missions that are new in the master data.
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
             // Must be last: after an interrupted download, the old hash makes the next start repeat it.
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
