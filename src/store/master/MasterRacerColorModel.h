#pragma once

#include "store/master/MasterModel.h"

// A body colour; its id is the number of its ColorEnum.
class MasterRacerColorEntity : public BaseEntity {
public:
    const std::string& Name() const { return name; }
    const std::string& Value() const { return value; }  // in hexadecimal

private:
    FIELD(std::string, name, value);
};

class MasterRacerColorModel : public MasterModel<MasterRacerColorEntity, MasterRacerColorModel> {};
