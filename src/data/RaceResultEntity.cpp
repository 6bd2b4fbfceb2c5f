/*
 * Links a finisher to its racer's row and words its prize. MasterRacer and UserRacer look up the
 * same racerId in different tables, so RacerType decides which one is meaningful.
 */
#include "data/RaceResultEntity.h"

#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "store/master/MasterBaseRacerModel.h"

Row<MasterBaseRacerEntity> RaceResultEntity::MasterRacer() const
{
    return MasterBaseRacerModel::Get()->FindById(racerId);
}

Row<UserRacerEntity> RaceResultEntity::UserRacer() const { return UserRacerModel::Get()->FindById(racerId); }

std::string RaceResultEntity::ResultText(const std::string& moneyText) const
{
    constexpr int kLastPrize = 5;
    // The shared place counts: two who arrive together in fifth both get the prize text, though
    // one crossed the line sixth.
    if (realOrder > kLastPrize) return GameConstants::DialogMessage::NonePrize;
    return Format(GameConstants::DialogMessage::GetPrize, {realOrder, moneyText});
}
