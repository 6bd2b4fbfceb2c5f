#pragma once

#include "store/master/MasterModel.h"

// A hometown whose slugs go well with those of another.
class MasterKnicksEntity : public BaseEntity {
public:
    int BaseHometownId() const { return baseHometownId; }
    int KnicksHometownId() const { return knicksHometownId; }
    const std::string& AdditionalInfo() const { return additionalInfo; }

private:
    FIELD(int, baseHometownId, knicksHometownId);
    FIELD(std::string, additionalInfo);
};

class MasterKnicksModel : public MasterModel<MasterKnicksEntity, MasterKnicksModel> {};
