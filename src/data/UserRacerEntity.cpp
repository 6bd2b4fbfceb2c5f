/*
 * Derives a slug's age, career figures and selling price from its stored fields and from other
 * tables. Age is not stored but follows from the owner's elapsed game time, so growth checks and
 * broodmare rates change as the game advances. Career figures are computed at each call from the
 * records that UserRaceRecordModel caches by slug, and prices combine the slug's limits with
 * master constants.
 */
#include "data/UserRacerEntity.h"

#include <algorithm>

#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "framework/GameConstants.h"
#include "shared/Prices.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterGameConstantModel.h"
#include "store/master/MasterRacerGrowthSpeedsModel.h"
#include "store/master/MasterSireSellPriceModel.h"
#include "store/master/SlugUtil.h"

namespace {
// Returns the cached list by reference, so that counting copies nothing. It must not be kept
// beyond a change of the record table.
const auto& CareerOf(const UserRacerEntity& racer) { return UserRaceRecordModel::Get()->CareerOf(racer.Id()); }
}

Row<UserRacerEntity> UserRacerEntity::Clone() const
{
    // Makes a new object with the same field values, not a second handle to this row.
    return Row<UserRacerEntity>(std::make_shared<UserRacerEntity>(*this));
}

int UserRacerEntity::AgeMonth() const
{
    const auto owner = UserModel::Player();
    // Both times are in months of game time: 30 elapsed and a birth at 5 give 25. If a year has 12
    // months, Age() is then 2 and Month() is 1. Without an owner the age is 0.
    return owner ? owner->ElapsedGameTime() - bgt : 0;
}

int UserRacerEntity::Age() const { return AgeMonth() / GameConstants::Value::MonthsInYear; }
int UserRacerEntity::Month() const { return AgeMonth() % GameConstants::Value::MonthsInYear; }
std::string UserRacerEntity::AgeToString() const { return std::to_string(Age()) + GameConstants::Unit::SlugAge; }

bool UserRacerEntity::IsBeforePeakGrowthSpeed() const
{
    const auto peak = MasterRacerGrowthSpeedsModel::Get()->GetPeakGrowthSpeed(GrowthSpeedId());
    // The peak month itself still counts as before the peak; without a peak entry the answer is
    // false.
    return peak && peak->Month() >= AgeMonth();
}

std::string UserRacerEntity::WeightString(bool isToRed, int weightStep) const
{
    return SlugUtil::GetWeightText(Weight(), DiffWithBestWeightText(), isToRed, weightStep);
}

// A foal that was not bred on the farm, and that the player has not named. Older saves lack `inm` (is named), so the
// name is compared, too: an unnamed foal has the name of a base racer. "オープニングムスメ" counts as named.
bool UserRacerEntity::IsUnnamedPresent() const
{
    // The name lookup comes last, so it is made just for foals that pass the cheaper tests.
    return RacerClassType() == RacerClassEnum::CHILD && ParentSourceId() == 0 && !inm &&
           Name() != "オープニングムスメ" && MasterBaseRacerModel::Get()->FindByName(Name());
}

const char* UserRacerEntity::NoParent() const { return GameConstants::String::UnknownSlug; }

std::vector<Row<UserRaceRecordEntity>> UserRacerEntity::UserRaceRecords() const
{
    // Unlike the counts below, this returns a sorted copy, with the newest race first.
    return UserRaceRecordModel::Get()->FindAllByUserRacerId(Id());
}

std::string UserRacerEntity::BattleCountToString() const
{
    return std::to_string(CareerOf(*this).size()) + GameConstants::Unit::Battle;
}

int UserRacerEntity::CountWin() const
{
    return static_cast<int>(std::ranges::count_if(CareerOf(*this), &UserRaceRecordEntity::IsWin));
}

// Anything but a first place is a loss, so wins and losses add up to the length of the career.
int UserRacerEntity::CountLose() const { return static_cast<int>(CareerOf(*this).size()) - CountWin(); }

int UserRacerEntity::Sum_Money() const
{
    int sum = 0;
    // Each prize is looked up through its race card; a record whose card is unknown adds 0.
    for (const auto& record : CareerOf(*this)) sum += record->Money();
    return sum;
}

std::string UserRacerEntity::CountWinToString() const { return std::to_string(CountWin()) + GameConstants::Unit::Win; }

std::string UserRacerEntity::CountLoseToString() const
{
    return std::to_string(CountLose()) + GameConstants::Unit::Lose;
}

int UserRacerEntity::SellPrice() const
{
    using Constants = MasterGameConstantModel;
    // The sire price goes by rarity; without an entry for it, 0 is passed on.
    const auto sire = MasterSireSellPriceModel::Get()->FindByRarityId(RarityId());
    return Rules::SellPrice(
        {.racerClass = RacerClassType(), .sex = SexType(), .limits = SumParameter(), .matings = SeedCount()},
        {.child = Constants::CHILD_SELL_M(),
         .childPoint = Constants::CHILD_SELL_N(),
         .broodmare = Constants::BROODMARE_SELL_M(),
         .broodmarePoint = SellPriceBroodmareElementN(),
         .sire = sire ? sire->SellPrice() : 0});
}

int UserRacerEntity::SellPriceBroodmareElementN() const
{
    using Constants = MasterGameConstantModel;
    switch (Age()) {
    case 2: return Constants::BROODMARE_SELL_N_2_YEAR();
    case 3: return Constants::BROODMARE_SELL_N_3_YEAR();
    case 4: return Constants::BROODMARE_SELL_N_4_YEAR();
    case 5: return Constants::BROODMARE_SELL_N_5_YEAR();
    case 6: return Constants::BROODMARE_SELL_N_6_YEAR();
    case 7: return Constants::BROODMARE_SELL_N_7_YEAR();
    case 8: return Constants::BROODMARE_SELL_N_8_YEAR();
    case 9: return Constants::BROODMARE_SELL_N_9_YEAR();
    case 10: return Constants::BROODMARE_SELL_N_OTHER_YEAR();
    default: return 0;
    }
}

int BaseCalculation::CalculateGrowSpeedTime(const UserRacerEntity& foal)
{
    // Months left until the time set for the growth speed, negative once it has passed: a time of
    // 40 at an age of 30 months gives 10.
    return MasterRacerGrowthSpeedsModel::Get()->GetTimeFollowGrowSpeedId(foal.GrowthSpeedId()) - foal.AgeMonth();
}

int BaseCalculation::CalcurateGrowthGaugeMonth(const UserRacerEntity& userRacer)
{
    // The same distance with its sign turned, so it rises with age: 10 months before that time it
    // is -10, and 5 months after it is 5.
    return -CalculateGrowSpeedTime(userRacer);
}
