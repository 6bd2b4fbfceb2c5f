#include "home/LocalTables.h"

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
#include "engine/Log.h"
#include "store/PlayerPrefRepository.h"
#include "store/master/MasterMissionModel.h"
#include "store/master/MasterTables.h"

namespace {
template <class... Models>
void LoadAll()
{
    (LocalTables::Load(*Models::Get()), ...);
}
}

bool LocalTables::Load(BaseTable& table)
{
    try {
        table.Load(true);
        return true;
    } catch (const std::runtime_error& error) {
        Log::Error(table.TableName() + ": " + error.what());
        table.UpdateInProgress();
        return false;
    }
}

bool LocalTables::LoadPlayer()
{
    PlayerPrefRepository::Get()->SaveSync(true);  // waits for what is still being written
    CacheManager::ClearAllCacheClass();
    PlayerPrefRepository::Get()->LoadSync(true);
    Load(*UserAccountModel::Get());
    const bool isWhole = Load(*UserModel::Get());
    return UserModel::Player() || !isWhole;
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
    LoadAll<UserCompletedMissionModel, UserModel, UserFriendModel, UserHoldRaceModel, UserItemModel, UserInboxModel,
            UserRacecourseWeatherModel, UserRaceRecordModel, UserRacerModel, UserRacerInbredFactorModel,
            UserRacerPregnancyHistoryModel, UserRacerSkillModel, UserVirtualCurrencyModel, UserSaveRaceResultModel,
            CourseShapeModel, DailyGachaModel, GameBattleCreateModel, GameBuyBroodmareModel, GameUserAchievementModel,
            RaceResultModel, SaleBroodmareModel, GameUserFriendModel>();
    if (const auto owner = UserModel::Player()) owner->InitializeActionPoint();
}
