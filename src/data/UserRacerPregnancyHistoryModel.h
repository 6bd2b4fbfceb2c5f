#pragma once

#include "data/SlugFace.h"
#include "framework/enums/RacerTraitEnums.h"
#include "framework/enums/SexEnum.h"
#include "store/BaseModel.h"

// A pregnancy of one of the player's broodmares, and the foal that came of it. It is kept after the birth.
class UserRacerPregnancyHistoryEntity : public BaseEntity, public SlugFace {
public:
    const std::string& UserCode() const { return uc; }
    int PregnancyGameTime() const { return pgt; }  // of the conception, on the owner's calendar
    int MonthsToBirth() const;                     // 11 at first, 0 in the month of the birth, then less
    bool IsPregnancy() const { return ClassType() == RacerClassEnum::FETUS; }  // the foal is not yet born

    int FetusId() const { return fi; }  // the foal's id in UserRacerModel, also after its birth
    const std::string& Name() const { return n; }
    std::string SexName() const { return ExSexEnum::Name(se); }
    HomeTownEnum HomeTownType() const { return hi; }
    std::string HomeTownName() const;
    int RarityId() const override { return ri; }
    RacerClassEnum ClassType() const override;  // None if the foal has left the farm

    int SireId() const { return sii; }
    const std::string& SireName() const { return sn; }
    int BroodmareId() const { return bi; }
    const std::string& BroodmareName() const { return bn; }
    int BroodmareSireId() const { return bsi; }
    const std::string& BroodmareSireName() const { return bsn; }

private:
    FIELD(std::string, uc);
    FIELD(int, fi);
    FIELD(std::string, n);
    FIELD(SexEnum, se);
    FIELD(HomeTownEnum, hi);
    FIELD(int, cpi, sii);
    FIELD(std::string, sn);
    FIELD(int, bi);
    FIELD(std::string, bn);
    FIELD(int, bsi);
    FIELD(std::string, bsn);
    FIELD(int, pgt, ri);
};

class UserRacerPregnancyHistoryModel
    : public BaseModel<UserRacerPregnancyHistoryEntity, UserRacerPregnancyHistoryModel> {
public:
    using Pregnancies = std::vector<Row<UserRacerPregnancyHistoryEntity>>;

    std::string TableName() const override { return "user_racer_pregnancy_histories"; }

    Row<UserRacerPregnancyHistoryEntity> FindByFetusId(int fetusId) const;
    Row<UserRacerPregnancyHistoryEntity> FindByBroodmareId(int broodmareId) const;  // her last one
    Row<UserRacerPregnancyHistoryEntity> FindPregnancyBroodmareByBroodmareId(int broodmareId) const;  // the current one
    Pregnancies FindAllPregnancyHistoryByBroodmareId(int broodmareId) const;  // those that have ended in a birth
    Pregnancies FindAllFoal() const;                                          // the same, of all broodmares
    Pregnancies FindAllBirthFoal() const;                                     // born this month

    void DeleteByFetusId(int fetusId);  // and saves
};
extern template std::shared_ptr<UserRacerPregnancyHistoryModel> CacheManager::GetClass();
