/*
 * Holds the hometown table, whose rows give their name either plain or with a unit word appended.
 */
#pragma once

#include "store/master/MasterModel.h"

class MasterHometownEntity : public BaseEntity {
public:
    const std::string& Name() const { return name; }
    std::string NameToString() const;

private:
    FIELD(std::string, name);
};

class MasterHometownModel : public MasterModel<MasterHometownEntity, MasterHometownModel> {};
