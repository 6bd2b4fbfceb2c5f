#pragma once

#include "store/master/MasterModel.h"

// Which ages may run, in months.
class MasterRaceAgeConditionEntity : public BaseEntity {
public:
    const std::string& Name() const { return name; }
    int MinMonth() const { return minMonth; }
    int MaxMonth() const { return maxMonth; }
    bool IsMetBy(int ageMonth) const { return minMonth <= ageMonth && ageMonth <= maxMonth; }

private:
    FIELD(std::string, name);
    FIELD(int, minMonth, maxMonth);
};

class MasterRaceAgeConditionModel : public MasterModel<MasterRaceAgeConditionEntity, MasterRaceAgeConditionModel> {
public:
    // Those that the selected slug meets: see data/OpenToPlayer.cpp.
    std::vector<Row<MasterRaceAgeConditionEntity>> FindBySelectRacerId() const;
};
