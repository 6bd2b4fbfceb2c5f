/*
 * Answers questions about the player's slugs by filtering the model's rows, mostly by class, and
 * removes a slug together with the rows that refer to it. The finders give lists in row order, and
 * FindAllSortBy makes a reordered list from such a result. The selected slug comes from
 * GlobalValue::selectedRacerId and the calendar from UserModel, so some answers change while the
 * rows stay the same. A deletion goes through three models, and each of them is saved separately.
 */
#include "data/UserRacerModel.h"

#include <algorithm>

#include "data/UserModel.h"
#include "data/UserRacerInbredFactorModel.h"
#include "data/UserRacerSkillModel.h"
#include "engine/TableOf.h"
#include "framework/ExCollection.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/DictionaryKey.h"
#include "shared/Ages.h"

// Pairs with the extern template in the header, which keeps other files from instantiating
// GetClass for this model themselves; without this line they would have nothing to link to.
template std::shared_ptr<UserRacerModel> CacheManager::GetClass();

using Racers = UserRacerModel::Racers;

namespace {
using enum RacerClassEnum;

// Whether a slug is of one of these classes.
template <class... Classes>
auto IsOf(Classes... classes)
{
    // The classes are captured by value because the returned predicate outlives this call. The
    // fold is true as soon as one class matches.
    return [=](const UserRacerEntity& racer) { return ((racer.RacerClassType() == classes) || ...); };
}
bool IsBroodMare(const UserRacerEntity& racer) { return IsOf(SALE_BROODMARE, BROODMARE)(racer); }
bool IsRacer(const UserRacerEntity& racer) { return ExRacerClassEnum::IsRacer(racer.RacerClassType()); }

// Which racers may fill a slot of the battle team. With SexEnum::None, any racer may.
struct Slot { BattleRegisterTypeEnum key; SexEnum sex; int years; };
constexpr int kOldest = 4;  // or older
// Looked up by battle register type. The 0 years of FAVORITE are not compared with an age, since
// SexEnum::None already lets the racer through.
constexpr auto kSlots = TableOf<Slot>({
    {BattleRegisterTypeEnum::FAVORITE, SexEnum::None, 0},
    {BattleRegisterTypeEnum::TWO_YEARS_OLD_MALE, SexEnum::Male, 2},
    {BattleRegisterTypeEnum::TWO_YEARS_OLD_FEMALE, SexEnum::Female, 2},
    {BattleRegisterTypeEnum::THREE_YEARS_OLD_MALE, SexEnum::Male, 3},
    {BattleRegisterTypeEnum::THREE_YEARS_OLD_FEMALE, SexEnum::Female, 3},
    {BattleRegisterTypeEnum::FOUR_YEARS_OLD_MALE, SexEnum::Male, kOldest},
    {BattleRegisterTypeEnum::FOUR_YEARS_OLD_FEMALE, SexEnum::Female, kOldest},
});
}

Row<UserRacerEntity> UserRacerModel::FindSelectRacerById() const
{
    // An id below 1 means that nothing is selected, so the lookup is skipped and the result is
    // null.
    return GlobalValue::selectedRacerId < 1 ? nullptr : FindById(GlobalValue::selectedRacerId);
}

bool UserRacerModel::IsExistUserRacerByName(const std::string& name) const
{
    // The comparison is exact, so a name that differs only in letter case counts as a new one.
    return bool(FindWhere([&](const auto& racer) { return racer.Name() == name; }));
}

Row<UserRacerEntity> UserRacerModel::FindLastBySireAndBroodmare(int sireId, int broodmareId) const
{
    // Rows keep their order of arrival, so the last match is the latest child. A pair without
    // children gives null.
    const Racers children = FindAllWhere([=](const auto& racer) {
        return racer.SireId() == sireId && racer.BroodmareId() == broodmareId;
    });
    return children.empty() ? nullptr : children.back();
}

bool UserRacerModel::ExsistFetus() const { return bool(FindWhere(IsOf(FETUS))); }

bool UserRacerModel::IsBirthDue() const
{
    // The player's row must exist here. The month is tested first, so outside the birth month the
    // slugs are not searched.
    return UserModel::Player()->InGameMonth() == GameConstants::Value::FoalBirthMonth && ExsistFetus();
}

bool UserRacerModel::HasTooManySires() const
{
    // Exactly MaxSireCount sires are still allowed, and those of class SIRE do not count towards
    // the limit.
    return FindAllSaleOrRentalSire().size() > GameConstants::Value::MaxSireCount;
}

Racers UserRacerModel::FindAllBroodMare() const { return FindAllWhere(IsBroodMare); }

Racers UserRacerModel::FildAllPregnancyAvailableBroodmare() const
{
    return FindAllWhere([](const auto& racer) {
        // Both age limits are inclusive.
        return IsBroodMare(racer) && racer.Age() >= GameConstants::Value::MinBroodmarePregnancyAvailableAge &&
               racer.Age() <= GameConstants::Value::MaxBroodmarePregnancyAvailableAge;
    });
}

Racers UserRacerModel::FindAllFoal() const { return FindAllWhere(IsOf(CHILD)); }
Racers UserRacerModel::FindAllFetus() const { return FindAllWhere(IsOf(FETUS)); }
Racers UserRacerModel::FindAllRacer() const { return FindAllWhere(IsRacer); }

// Covers all three sire classes. The sale-or-rental and product finders below split this list into
// two parts without overlap.
Racers UserRacerModel::FindAllSire() const { return FindAllWhere(IsOf(SALE_SIRE, SIRE, RENTAL_SIRE)); }
Racers UserRacerModel::FindAllSaleSire() const { return FindAllWhere(IsOf(SALE_SIRE)); }
Racers UserRacerModel::FindAllSaleOrRentalSire() const { return FindAllWhere(IsOf(SALE_SIRE, RENTAL_SIRE)); }
Racers UserRacerModel::FindAllProductSire() const { return FindAllWhere(IsOf(SIRE)); }

Racers UserRacerModel::FindAllByBattleRegisterType(BattleRegisterTypeEnum battleRegisterType) const
{
    const Slot& slot = kSlots[battleRegisterType];
    return FindAllWhere([&](const auto& racer) {
        // Ages above kOldest are cut down to it before the comparison: a male of 6 counts as 4 and
        // fits FOUR_YEARS_OLD_MALE, while one of 3 fits only the three-year slot and FAVORITE.
        return IsRacer(racer) && (slot.sex == SexEnum::None ||
                                  (slot.sex == racer.SexType() && slot.years == std::min(racer.Age(), kOldest)));
    });
}

Racers UserRacerModel::FindAllSortBy(const Racers& list, SireSlugSortEnum sortType)
{
    using namespace ExCollection;
    using enum SireSlugSortEnum;
    const auto reading = [](const auto& racer) { return DictionaryKey(racer->Name()); };

    switch (sortType) {
    // "Descending" in these names does not tell the direction. For rank, amount and get, it sorts
    // from low to high and the plain or default variant from high to low; for names, it does sort
    // from high to low.
    case OrderByDescendingRank: return OrderBy(list, &UserRacerEntity::RarityId);
    case OrderAmount: return OrderByDescending(list, &UserRacerEntity::Energy);
    case OrderByDescendingOrderAmount: return OrderBy(list, &UserRacerEntity::Energy);
    case OrderName: return OrderBy(list, reading);
    case OrderByDescendingName: return OrderByDescending(list, reading);
    case OrderGet: return OrderByDescending(list, &UserRacerEntity::Id);
    case OrderByDescendingGet: return OrderBy(list, &UserRacerEntity::Id);
    case Hometown: return OrderBy(list, &UserRacerEntity::HometownId);
    default: return OrderByDescending(list, &UserRacerEntity::RarityId);
    }
}

Racers UserRacerModel::FindAllProductSireSortBy(SireSlugSortEnum sortType) const
{
    return FindAllSortBy(FindAllProductSire(), sortType);
}

Racers UserRacerModel::FindAllSaleSireSortBy(SireSlugSortEnum sortType) const
{
    return FindAllSortBy(FindAllSaleSire(), sortType);
}

Racers UserRacerModel::FindAllSaleOrRentalSireSortBy(SireSlugSortEnum sortType) const
{
    return FindAllSortBy(FindAllSaleOrRentalSire(), sortType);
}

Racers UserRacerModel::FindThisYearForceRetireRacerList() const
{
    using GameConstants::Value::MonthsInYear;
    // The months that remain after the current one. With 12 months in a year, an elapsed time of
    // 26 is month 2 counted from 0, which leaves 12 - 1 - 2 = 9; in the last month it is 0.
    const int monthsLeft = MonthsInYear - 1 - UserModel::ElapsedGameTime() % MonthsInYear;
    Racers retiring = FindAllWhere([=](const auto& racer) {
        // Tests the age that the slug will have in the last month of the year, not its present
        // age.
        return Rules::MustRetire(racer.RacerClassType(), racer.AgeMonth() + monthsLeft);
    });
    // Broodmares go to the front. The partition is stable, so both groups keep their row order.
    std::ranges::stable_partition(retiring, [](const auto& racer) { return IsBroodMare(*racer); });
    return retiring;
}

RetireMessageId UserRacerModel::FindRetireMessageByUserRacer(bool isWinG1, MonthEnum month) const
{
    // Call this only while an existing slug is selected, as the row is used at once.
    const auto racer = FindSelectRacerById();
    // For a female, only the answer to yes depends on the month, and neither `isWinG1` nor gold
    // plays a part. A male needs gold unless `isWinG1` is set.
    if (racer->SexType() == SexEnum::Female)
        return {"01110108", month == MonthEnum::April ? "01110113" : "01110109", "01100101", racer->Name(), false};
    if (isWinG1) return {"01110103", "01110104", "01110112", racer->Name(), false};
    return {"01110105", "01110106", "01110112", racer->Name(), true};
}

void UserRacerModel::DeleteRacer(int userRacerId)
{
    DeleteById(userRacerId);
    Save();

    // Factors and skills refer to the slug by its id, so they would otherwise stay behind for a
    // slug that is gone. Their delete methods change only the rows in memory, hence the Save after
    // each.
    const auto factors = UserRacerInbredFactorModel::Get();
    factors->DeleteByUserRacerId(userRacerId);
    factors->Save();

    const auto skills = UserRacerSkillModel::Get();
    skills->DeleteByUserRacerId(userRacerId);
    skills->Save();
}

void UserRacerModel::DeleteRacer(const Value& racer)
{
    const auto values = racer.Map();
    if (!values || values->empty()) return;
    const int id = StoredRow::IdOf(*values);
    // An id that the player does not have ends here, so nothing is deleted or saved for it.
    if (FindById(id)) DeleteRacer(id);
}
