#pragma once

#include "data/RaceResultEntity.h"
#include "store/BaseModel.h"

// How the last race ended. The next one writes over it.
class RaceResultModel : public BaseModel<RaceResultEntity, RaceResultModel> {
public:
    Row<RaceResultEntity> FindPlayer() const;
    Row<RaceResultEntity> FindByNumber(int id) const { return FindById(id); }
    Row<RaceResultEntity> FindByOrder(int order) const;
    std::vector<Row<RaceResultEntity>> FindTop(int number) const;
    const std::vector<Row<RaceResultEntity>>& FindAllByOrder();  // sorts the table itself

    void CalculateRealOrder();  // when all twelve have arrived. Without one of them it shows an error instead
};
