#include "data/UserRacerEntity.h"

#include <cstdlib>

#include "data/EnergyCalculation.h"
#include "data/SlugUtil.h"
#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "framework/GameConstants.h"
#include "store/master/MasterGameConstantModel.h"
#include "store/master/MasterHometownModel.h"
#include "store/master/MasterRacerDistanceModel.h"
#include "store/master/MasterRacerGrowthSpeedsModel.h"
#include "store/master/MasterSireSellPriceModel.h"

namespace {
std::string NameOrUnknown(const std::string& parent)
{
    return parent.empty() ? GameConstants::String::UnknownSlug : parent;
}

template <class Measure>
int SumOfRecords(const UserRacerEntity& racer, Measure measure)
{
    int sum = 0;
    for (const auto& record : UserRaceRecordModel::Get()->CareerOf(racer.Id())) sum += measure(*record);
    return sum;
}
}

std::string UserRacerEntity::HomeTownToString() const
{
    const auto hometown = MasterHometown();
    return hometown ? hometown->NameToString() : "";
}

Row<UserRacerEntity> UserRacerEntity::Clone() const
{
    return Row<UserRacerEntity>(std::make_shared<UserRacerEntity>(*this));
}

int UserRacerEntity::AgeMonth() const
{
    const auto owner = UserModel::Player();
    return owner ? owner->ElapsedGameTime() - bgt : 0;
}

int UserRacerEntity::Age() const { return AgeMonth() / GameConstants::Value::MonthsInYear; }
int UserRacerEntity::Month() const { return AgeMonth() % GameConstants::Value::MonthsInYear; }
std::string UserRacerEntity::AgeToString() const { return std::to_string(Age()) + GameConstants::Unit::SlugAge; }

bool UserRacerEntity::IsBeforePeakGrowthSpeed() const
{
    const auto peak = MasterRacerGrowthSpeedsModel::Get()->GetPeakGrowthSpeed(gsi);
    return peak && peak->Month() >= AgeMonth();
}

int UserRacerEntity::DiffWithBestWeight() const { return std::abs(w - iw); }

std::string UserRacerEntity::WeightString(bool isToRed, int weightStep) const
{
    return SlugUtil::GetWeightText(w, w - iw, isToRed, weightStep);
}

std::string UserRacerEntity::GetExhaustionString(bool isToRed, int exhaustionStep) const
{
    return SlugUtil::GetExhaustionText(ex, isToRed, exhaustionStep);
}

Row<MasterRacerDistanceEntity> UserRacerEntity::MasterDistance() const
{
    return MasterRacerDistanceModel::Get()->FindById(di);
}

std::string UserRacerEntity::SireNameToString() const { return NameOrUnknown(sirn); }
std::string UserRacerEntity::BroodmareNameToString() const { return NameOrUnknown(brmn); }
int UserRacerEntity::SeedCount() const { return EnergyCalculation::GetCount(en); }
int UserRacerEntity::SeedPercent() const { return EnergyCalculation::GetPercent(en); }

std::vector<Row<UserRaceRecordEntity>> UserRacerEntity::UserRaceRecords() const
{
    return UserRaceRecordModel::Get()->FindAllByUserRacerId(Id());
}

std::string UserRacerEntity::BattleCountToString() const
{
    return std::to_string(CountWin() + CountLose()) + GameConstants::Unit::Battle;
}

int UserRacerEntity::CountWin() const
{
    return SumOfRecords(*this, [](const auto& record) { return record.IsWin() ? 1 : 0; });
}

int UserRacerEntity::CountLose() const
{
    return SumOfRecords(*this, [](const auto& record) { return record.IsWin() ? 0 : 1; });
}

int UserRacerEntity::Sum_Money() const
{
    return SumOfRecords(*this, [](const auto& record) { return record.Money(); });
}

std::string UserRacerEntity::CountWinToString() const { return std::to_string(CountWin()) + GameConstants::Unit::Win; }

std::string UserRacerEntity::CountLoseToString() const
{
    return std::to_string(CountLose()) + GameConstants::Unit::Lose;
}

int UserRacerEntity::SellPrice() const
{
    using Constants = MasterGameConstantModel;
    const auto sirePrice = [this] {
        const auto price = MasterSireSellPriceModel::Get()->FindByRarityId(ri);
        return price ? price->SellPrice() : 0;
    };
    const auto broodmarePrice = [this] {
        return Constants::BROODMARE_SELL_M() + SellPriceBroodmareElementN() * SumParameter();
    };

    switch (cli) {
    case RacerClassEnum::CHILD: return Constants::CHILD_SELL_M() + Constants::CHILD_SELL_N() * SumParameter();
    case RacerClassEnum::SALE_BROODMARE:
    case RacerClassEnum::BROODMARE: return broodmarePrice();
    case RacerClassEnum::SALE_SIRE: return SeedCount() == 0 ? sirePrice() / 2 : sirePrice() * SeedCount();
    case RacerClassEnum::SIRE: return sirePrice();
    case RacerClassEnum::RENTAL_SIRE: return sirePrice() / 2;
    case RacerClassEnum::FETUS: return 0;
    default: return SexType() == SexEnum::Female ? broodmarePrice() : 0;
    }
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
