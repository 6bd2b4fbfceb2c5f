#pragma once

#include "store/master/MasterModel.h"

// Something that happens for a while. The server announces none yet.
class MasterEventEntity : public BaseEntity {
public:
    const std::string& Name() const { return name; }
    const std::string& StartTime() const { return startTime; }
    const std::string& EndTime() const { return endTime; }

private:
    FIELD(std::string, name, startTime, endTime);
};

class MasterEventModel : public MasterModel<MasterEventEntity, MasterEventModel> {};
