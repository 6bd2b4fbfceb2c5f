/*
 * Derives what the game shows about the owner from the stored numbers: calendar, contracts, scene
 * names, action points and totals. Most of the calendar rests on egt, the months elapsed, from
 * which month, year, season and the time left on both contracts are calculated at each call, so
 * nothing here has to be kept in step.
 */
#include "data/UserEntity.h"

#include "data/InvitationId.h"
#include "data/UserRacerModel.h"
#include "engine/NameOf.h"
#include "framework/GameConstants.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterGameConstantModel.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterStableModel.h"

namespace {
// Five years of twelve months: 60.
constexpr int kContractMonths = GameConstants::Value::ContractYear * GameConstants::Value::MonthsInYear;

std::string WinText(int wins) { return std::to_string(wins) + GameConstants::Unit::Win; }
}

std::string UserEntity::InvitationIdText() const { return ::InvitationIdText(ivi); }
Row<UserRacerEntity> UserEntity::UserIconRacer() const { return UserRacerModel::Get()->FindById(iri); }

bool UserEntity::IsGameStateTutorial() const
{
    // Compares by order, so the tutorial states must stay together in GameStateEnum, between these
    // two.
    return gs >= GameStateEnum::TUTORIAL_START && gs <= GameStateEnum::TUTORIAL_PHASE8;
}

DateTime UserEntity::ApUpdateTime() const { return DateTime::Parse(apt).value_or(DateTime()); }
// Points above the maximum count as full too.
bool UserEntity::IsMaxAp() const { return ap >= MasterGameConstantModel::MAX_ACTIVE_POINT(); }

void UserEntity::InitializeActionPoint() const
{
    // Calling an empty std::function throws, so nothing happens until a handler has been set.
    if (StartActionPoints)
        StartActionPoints(ap, MasterGameConstantModel::MAX_ACTIVE_POINT(),
                          MasterGameConstantModel::SECONDS_TO_RECOVER_AP(), ApUpdateTime());
}

// With egt at 14, the month is 14 % 12 = 2, March, and the year is 14 / 12 = 1, the second one.
int UserEntity::InGameMonth() const { return egt % GameConstants::Value::MonthsInYear; }
int UserEntity::InGameYear() const { return egt / GameConstants::Value::MonthsInYear; }

SeasonEnum UserEntity::CurrentSeason() const
{
    const auto month = static_cast<MonthEnum>(InGameMonth());
    if (month < MonthEnum::March) return SeasonEnum::Winter;
    if (month < MonthEnum::June) return SeasonEnum::Spring;
    if (month < MonthEnum::September) return SeasonEnum::Summber;
    if (month < MonthEnum::December) return SeasonEnum::Autumn;
    // December is left over from the comparisons above and belongs to winter, like January and
    // February at the other end of the year.
    return SeasonEnum::Winter;
}

Row<MasterGrasslandEntity> UserEntity::MasterGrassland() const { return MasterGrasslandModel::Get()->FindById(gi); }
// A contract made in month 2 has 2 + 60 - 14 = 48 months left in month 14. The result is 0 when
// the term is up and negative after that.
int UserEntity::GrasslandMonthsLeft() const { return gct + kContractMonths - egt; }
Row<MasterStableEntity> UserEntity::MasterStable() const { return MasterStableModel::Get()->FindById(si); }
int UserEntity::StableMonthsLeft() const { return sct + kContractMonths - egt; }

std::string UserEntity::WorldStableModelName() const
{
    const std::string size = NameOf(StableType());
    // A stable type without a name gives an empty text instead of half a scene name.
    return size.empty() ? "" : "World_Training_Room_" + size;
}

std::string UserEntity::WorldSeasonName() const
{
    const std::string size = NameOf(static_cast<GrasslandEnum>(gi));
    // Summer is written out because its enumerator is spelled Summber, which would not match the
    // scene's name.
    const std::string season = IsSummer() ? "Summer" : NameOf(CurrentSeason());
    return size.empty() ? "" : "World_Garden_" + season + "_" + size + "_Scene";
}

std::string UserEntity::TotalWinCountText() const { return WinText(tw); }
std::string UserEntity::TotalTopGradeWinsText() const { return WinText(ttgw); }
std::string UserEntity::TotalEarningsText() const { return BaseCalculation::MoneyText(te, true, false); }
std::string UserEntity::TotalBornRacersText() const { return BaseCalculation::SlugText(tbo); }
std::string UserEntity::TotalGrownRacersText() const { return BaseCalculation::SlugText(tgr); }
std::string UserEntity::TotalHallOfFamesText() const { return BaseCalculation::SlugText(thof); }
