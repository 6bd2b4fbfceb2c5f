#include "home/LocalTables.h"

#include <fcntl.h>
#include <sys/stat.h>

#include "data/CourseShapeModel.h"
#include "data/DailyGachaModel.h"
#include "data/GameBattleCreateModel.h"
#include "data/GameBuyBroodmareModel.h"
#include "data/GameUserAchievementModel.h"
#include "data/GameUserFriendModel.h"
#include "data/GameUserMissionModel.h"
#include "data/RaceResultModel.h"
#include "data/SaleBroodmareModel.h"
#include "data/UserAccountModel.h"
#include "data/UserBattleMemberModel.h"
#include "data/UserBattleModel.h"
#include "data/UserBattleRacerModel.h"
#include "data/UserCompletedMissionModel.h"
#include "data/UserFriendModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserInboxModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacecourseWeatherModel.h"
#include "data/UserRacerInbredFactorModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "data/UserRacerSkillModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "engine/Files.h"
#include "engine/Log.h"
#include "engine/Preferences.h"
#include "framework/AppDefine.h"
#include "store/PlayerPrefRepository.h"
#include "store/db/Transaction.h"
#include "store/master/MasterMissionModel.h"
#include "store/master/MasterTables.h"

namespace {
template <class... Models>
struct Tables {
    template <class Work>
    static void ForEach(Work work) { (work(*Models::Get()), ...); }
};
using ServersTables =
    Tables<UserCompletedMissionModel, UserModel, UserFriendModel, UserHoldRaceModel, UserItemModel, UserInboxModel,
           UserRacecourseWeatherModel, UserRaceRecordModel, UserRacerModel, UserRacerInbredFactorModel,
           UserRacerPregnancyHistoryModel, UserRacerSkillModel, UserSaveRaceResultModel, UserVirtualCurrencyModel>;
using OwnTables = Tables<CourseShapeModel, DailyGachaModel, GameBattleCreateModel, GameBuyBroodmareModel,
                         GameUserAchievementModel, RaceResultModel, SaleBroodmareModel, GameUserFriendModel>;
using BattleTables = Tables<UserBattleRacerModel, UserBattleModel, UserBattleMemberModel>;

void Mark(const BaseTable& table) { table.UpdateInProgress(); }
void MarkBattles(const Velko::DB::IRepository& table) { Velko::DB::Transaction::ToInProgress(table.RowClass()); }

void LoadBattles(Velko::DB::IRepository& table)
{
    try {
        table.LoadSync();
        if (table.HasFile()) return;
    } catch (const std::runtime_error& error) {
        Log::Error(error.what());
    }
    MarkBattles(table);
}

// In a backup that was made while the game was running, players.db and the tables may be of different moments. A copied
// players.db has another inode or creation time: then all tables are fetched again. `cp` over the old file keeps both:
// then only a log-in or news between the two moments shows it, see TitleScenePresenter.
void MarkPlayerOfACopy()
{
    constexpr const char* kKnown = "PlayersFile";
    struct statx file{};  // stays zero if the server is on another computer
    ::statx(AT_FDCWD, (Files::PersistentDataPath() + "/players.db").c_str(), 0, STATX_INO | STATX_BTIME, &file);
    const int mark = static_cast<int>(file.stx_ino ^ file.stx_btime.tv_nsec);
    if (mark == Preferences::Get(kKnown)) return;
    LocalTables::MarkPlayer();
    PlayerPrefRepository::Get()->SaveSync();
    Preferences::Set(kKnown, mark);
}

// False if the preferences are lost: every farm has saved its owner at least once.
bool HasMarks() { return PlayerPrefRepository::FindByKey(UserModel::Get()->TableName()) != nullptr; }
}

bool LocalTables::Load(BaseTable& table)
{
    try {
        table.Load();
        return true;
    } catch (const std::runtime_error& error) {
        Log::Error(table.TableName() + ": " + error.what());
        table.UpdateInProgress();
        return false;
    }
}

LocalTables::Visitor LocalTables::LoadPlayer()
{
    PlayerPrefRepository::Get()->SaveSync();  // waits for what is still being written
    CacheManager::ClearAllCacheClass();
    PlayerPrefRepository::Get()->LoadSync();
    const bool hasMarks = HasMarks();
    const bool isAccountWhole = Load(*UserAccountModel::Get()), isOwnerWhole = Load(*UserModel::Get());
    const auto owner = UserModel::Player();
    if (!owner || owner->IsGameStateTutorial()) Mark(*UserModel::Get());  // the server knows how far a newcomer is
    if (!hasMarks) MarkPlayer();  // any table may be outdated
    MarkPlayerOfACopy();

    const auto account = UserAccountModel::Get()->First();
    if (account && account->HasAcount()) return Visitor::Known;
    // With a server on this computer there may still be a farm, even if its tables are lost.
    const bool hasNone = isAccountWhole && isOwnerWhole && !owner && !AppDefine::PlaysAtHome();
    return hasNone ? Visitor::New : Visitor::Unnamed;
}

void LocalTables::MarkPlayer()
{
    ServersTables::ForEach(Mark);
    BattleTables::ForEach(MarkBattles);
}

// Lost missions would be open again. The server knows whose rewards were received, so that table is fetched again.
void LocalTables::LoadMissions()
{
    const auto missions = GameUserMissionModel::Get();
    if (!Load(*missions) || !missions->HasFile()) Mark(*UserCompletedMissionModel::Get());
}

bool LocalTables::LoadLocalMasterData()
{
    try {
        MasterTables::Load();
    } catch (const std::runtime_error& error) {
        Log::Error(error.what());
        return false;
    }
    if (GameUserMissionModel::Count() != MasterMissionModel::Count()) GameUserMissionModel::Get()->Initalize();
    return true;
}

void LocalTables::LoadLocalUserData()
{
    ServersTables::ForEach([](BaseTable& table) {
        if (Load(table) && !table.HasFile()) Mark(table);
    });
    OwnTables::ForEach(Load);
    BattleTables::ForEach([](auto& table) {
        table.DELETEALL();  // they may have been fetched just now, and lie in the file, too
        LoadBattles(table);
    });
    if (const auto owner = UserModel::Player()) owner->InitializeActionPoint();
}
