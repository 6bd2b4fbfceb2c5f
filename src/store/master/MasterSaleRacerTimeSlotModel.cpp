/*
 * Finds the offers of one time slot, and the base racer behind an offer.
 */
#include "store/master/MasterSaleRacerTimeSlotModel.h"

#include "store/master/MasterBaseRacerModel.h"

Row<MasterBaseRacerEntity> MasterSaleRacerTimeSlotEntity::BaseRacerEntity() const
{
    return MasterBaseRacerModel::Get()->FindById(racerId);
}

std::vector<Row<MasterSaleRacerTimeSlotEntity>> MasterSaleRacerTimeSlotModel::FindAllBySlotId(int slotId) const
{
    // A slot without offers gives an empty list.
    return FindAllWhere([=](const auto& offer) { return offer.SlotId() == slotId; });
}
