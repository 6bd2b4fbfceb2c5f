/*
 * Works out the state of a pregnancy from the game clock instead of a stored flag: MonthsToBirth
 * counts down, and the finders tell current, due and past pregnancies apart by its value. The
 * foal's class is looked up in UserRacerModel by the fetus id, so it follows the slug as it grows
 * up or leaves. Rows outlast the birth until DeleteByFetusId removes them.
 */
#include "data/UserRacerPregnancyHistoryModel.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"
#include "store/master/MasterHometownModel.h"

template std::shared_ptr<UserRacerPregnancyHistoryModel> CacheManager::GetClass();

using Pregnancies = UserRacerPregnancyHistoryModel::Pregnancies;

namespace {
constexpr int kPregnancy = GameConstants::Value::PregnancyPeriodMonth;
}

// With a period of 11, a conception at time 20 gives 11 at time 20, 0 at time 31 and -2 at time
// 33.
int UserRacerPregnancyHistoryEntity::MonthsToBirth() const { return pgt + kPregnancy - UserModel::ElapsedGameTime(); }

std::string UserRacerPregnancyHistoryEntity::HomeTownName() const
{
    const auto hometown = MasterHometownModel::Get()->FindById(static_cast<int>(hi));
    // An unknown hometown gives an empty name.
    return hometown ? hometown->NameToString() : "";
}

RacerClassEnum UserRacerPregnancyHistoryEntity::ClassType() const
{
    const auto foal = UserRacerModel::Get()->FindById(fi);
    return foal ? foal->ClassType() : RacerClassEnum::None;
}

Row<UserRacerPregnancyHistoryEntity> UserRacerPregnancyHistoryModel::FindByFetusId(int fetusId) const
{
    return FindWhere([=](const auto& pregnancy) { return pregnancy.FetusId() == fetusId; });
}

Row<UserRacerPregnancyHistoryEntity> UserRacerPregnancyHistoryModel::FindByBroodmareId(int broodmareId) const
{
    // Picks the latest conception whatever the row order. Of two at the same time, the first row
    // wins; without any, the result is null.
    Row<UserRacerPregnancyHistoryEntity> last;
    for (const auto& pregnancy : FindAll()) {
        if (pregnancy->BroodmareId() != broodmareId) continue;
        if (!last || pregnancy->PregnancyGameTime() > last->PregnancyGameTime()) last = pregnancy;
    }
    return last;
}

Row<UserRacerPregnancyHistoryEntity> UserRacerPregnancyHistoryModel::FindPregnancyBroodmareByBroodmareId(
    int broodmareId) const
{
    return FindWhere([=](const auto& pregnancy) {
        // The upper limit leaves out a conception that lies after the current game time, which
        // would give more months than a full period.
        return pregnancy.BroodmareId() == broodmareId && pregnancy.MonthsToBirth() > 0 &&
               pregnancy.MonthsToBirth() <= kPregnancy;
    });
}

Pregnancies UserRacerPregnancyHistoryModel::FindAllPregnancyHistoryByBroodmareId(int broodmareId) const
{
    return FindAllWhere([=](const auto& pregnancy) {
        // The month of the birth itself, at 0, already counts as ended.
        return pregnancy.BroodmareId() == broodmareId && pregnancy.MonthsToBirth() <= 0;
    });
}

Pregnancies UserRacerPregnancyHistoryModel::FindAllFoal() const
{
    return FindAllWhere([](const auto& pregnancy) { return pregnancy.MonthsToBirth() <= 0; });
}

Pregnancies UserRacerPregnancyHistoryModel::FindAllBirthFoal() const
{
    return FindAllWhere([](const auto& pregnancy) { return pregnancy.MonthsToBirth() == 0; });
}

void UserRacerPregnancyHistoryModel::DeleteByFetusId(int fetusId)
{
    const auto pregnancy = FindByFetusId(fetusId);
    if (!pregnancy) return;
    Delete(pregnancy);
    Save();
}
