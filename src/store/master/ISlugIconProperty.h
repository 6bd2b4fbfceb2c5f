/*
 * Describes the parts of a face icon, so that drawing code can take different kinds of row.
 * Implementers supply the ids and the class; the rarity row and the body color are derived from
 * them.
 */
#pragma once

#include "engine/Color.h"
#include "engine/Row.h"
#include "framework/enums/ColorEnum.h"
#include "framework/enums/RacerClassEnum.h"

class MasterRacerRarityEntity;

// What a face icon needs from a row. Owners have slug faces, too.
class ISlugIconProperty {
public:
    virtual ~ISlugIconProperty() = default;
    virtual int ColorId_1() const = 0;
    virtual int ColorId_2() const = 0;
    virtual int EyeId() const = 0;
    virtual int EyebrowId() const = 0;
    virtual int NoseId() const = 0;
    virtual int MouthId() const = 0;
    virtual int RarityId() const = 0;
    virtual RacerClassEnum ClassType() const = 0;
    Row<MasterRacerRarityEntity> MasterRarity() const;

    ColorEnum BodyColorType() const;
    // Named after the combined color, not after either of the two ids.
    std::string BodyColorName() const { return ExColorEnum::Name(BodyColorType()); }
    Color BodyColor() const;
};
