/*
 * Gives access to the base racers of the master data, by id through the shared model base and by
 * exact name here.
 */
#pragma once

#include "store/master/MasterBaseRacerEntity.h"
#include "store/master/MasterModel.h"

class MasterBaseRacerModel : public MasterModel<MasterBaseRacerEntity, MasterBaseRacerModel> {
public:
    Row<MasterBaseRacerEntity> FindByName(const std::string& name) const
    {
        return FindWhere([&](const auto& racer) { return racer.Name() == name; });
    }
};
/* Keeps files that include this header from instantiating the function themselves; they link to
   the instance in MasterBaseRacerEntity.cpp. */
extern template std::shared_ptr<MasterBaseRacerModel> CacheManager::GetClass();
