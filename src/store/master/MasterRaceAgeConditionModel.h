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
    std::vector<Row<MasterRaceAgeConditionEntity>> FindBySelectRacerId() const;  // those that the selected slug meets
};
