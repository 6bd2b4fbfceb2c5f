#pragma once

#include "data/RaceResultEntity.h"
#include "store/BaseModel.h"

// How the last race ended. The next one takes its place.
class RaceResultModel : public BaseModel<RaceResultEntity, RaceResultModel> {
public:
    Row<RaceResultEntity> FindPlayer() const;
    Row<RaceResultEntity> FindByNumber(int id) const { return FindById(id); }
    Row<RaceResultEntity> FindByOrder(int order) const;
    std::vector<Row<RaceResultEntity>> FindTop(int number) const;
    const std::vector<Row<RaceResultEntity>>& FindAllByOrder();  // sorts the table itself

    // Sets the real order of all finishers. If a place is missing, it shows an error and changes nothing.
    void CalculateRealOrder();
};
extern template std::shared_ptr<RaceResultModel> CacheManager::GetClass();
