#pragma once

#include <functional>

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

    // Once all twelve have arrived. When one is missing, the player is told so, and no place changes.
    void CalculateRealOrder();
    inline static std::function<void(const std::string& message)> CreateErrorWindow;
};
