#pragma once

#include "store/master/MasterModel.h"

class MasterBaseRacerEntity;

// A broodmare that is for sale in one month of a sixteen-month cycle.
class MasterSaleRacerTimeSlotEntity : public BaseEntity {
public:
    int SlotId() const { return timeSlotId; }
    int RacerId() const { return racerId; }
    Row<MasterBaseRacerEntity> BaseRacerEntity() const;

private:
    FIELD(int, timeSlotId, racerId);
};

class MasterSaleRacerTimeSlotModel : public MasterModel<MasterSaleRacerTimeSlotEntity, MasterSaleRacerTimeSlotModel> {
public:
    std::vector<Row<MasterSaleRacerTimeSlotEntity>> FindAllBySlotId(int slotId) const;
};
