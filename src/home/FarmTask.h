#pragma once

#include "engine/Row.h"

class UserRacerEntity;

// What cannot wait on the farm of a returning player.
struct FarmTask {
    enum Kind { None, Feeding, Rest, Birth, FullStable, FullGrassland };

    Kind kind = None;
    Row<UserRacerEntity> racer{};  // who is hungry or exhausted

    static FarmTask Find();  // the most urgent one
};
