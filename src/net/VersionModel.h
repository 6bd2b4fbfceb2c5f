#pragma once

#include <cstdint>

#include "store/BaseModel.h"

// The newest version of the game.
class VersionEntity : public BaseEntity {
public:
    std::int64_t SerialVersion() const { return serialVersion; }  // of its build
    bool IsForceUpdate() const { return isForceUpdate; }          // older ones may not be played any more
    std::int64_t PinnedVersion() const { return pinned; }         // the build that the shop is testing

private:
    FIELD(std::int64_t, serialVersion);
    FIELD(bool, isForceUpdate);
    FIELD(std::int64_t, pinned);
};

class VersionModel : public BaseModel<VersionEntity, VersionModel> {};
