#pragma once

#include "data/UserRacerEntity.h"
#include "framework/GameConstants.h"

// Too young to have a face of its own; also before its birth.
inline bool IsYoungFoal(const UserRacerEntity& racer)
{
    return racer.RacerClassType() == RacerClassEnum::FETUS ||
           (racer.RacerClassType() == RacerClassEnum::CHILD && racer.Age() < GameConstants::Value::ToAdultModelAge);
}
