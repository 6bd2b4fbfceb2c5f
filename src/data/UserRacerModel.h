#pragma once

#include "data/UserRacerEntity.h"
#include "framework/enums/BattleRegisterTypeEnum.h"
#include "framework/enums/CalendarEnums.h"
#include "framework/enums/SortEnums.h"
#include "store/BaseModel.h"

// The message ids of what the trainer says when a slug is to retire.
struct RetireMessageId {
    std::string confirm, yes, no;
    std::string name;  // of the slug
    bool isNeedGold;   // whether it costs gold to keep the slug as a sire
};

// All slugs of the player. They are found in the order in which they came.
class UserRacerModel : public BaseModel<UserRacerEntity, UserRacerModel> {
public:
    using Racers = std::vector<Row<UserRacerEntity>>;

    std::string TableName() const override { return "user_racers"; }

    Row<UserRacerEntity> FindSelectRacerById() const;
    bool IsExistUserRacerByName(const std::string& name) const;
    Row<UserRacerEntity> FindLastBySireAndBroodmare(int sireId, int broodmareId) const;  // their youngest
    bool ExsistFetus() const;
    bool IsBirthDue() const;        // there is a fetus, and it is the month of births
    bool HasTooManySires() const;   // that never raced for the player: some must be sold

    Racers FindAllBroodMare() const;
    Racers FildAllPregnancyAvailableBroodmare() const;
    Racers FindAllFoal() const;
    Racers FindAllFetus() const;
    Racers FindAllRacer() const;
    Racers FindAllSire() const;
    Racers FindAllSaleSire() const;
    Racers FindAllSaleOrRentalSire() const;
    Racers FindAllProductSire() const;  // those who have raced for the player
    Racers FindAllByBattleRegisterType(BattleRegisterTypeEnum battleRegisterType) const;  // who may fill that slot

    static Racers FindAllSortBy(const Racers& list, SireSlugSortEnum sortType);
    Racers FindAllProductSireSortBy(SireSlugSortEnum sortType) const;
    Racers FindAllSaleSireSortBy(SireSlugSortEnum sortType) const;
    Racers FindAllSaleOrRentalSireSortBy(SireSlugSortEnum sortType) const;

    Racers FindThisYearForceRetireRacerList() const;  // who will be too old before this year ends
    RetireMessageId FindRetireMessageByUserRacer(bool isWinG1, MonthEnum month) const;  // for the selected slug

    void DeleteRacer(int userRacerId);    // and its factors and skills; saves
    void DeleteRacer(const Value& racer);  // `racer` is a row from the server; null does nothing
};
extern template std::shared_ptr<UserRacerModel> CacheManager::GetClass();
