#pragma once

#include "engine/Field.h"
#include "store/master/ISlugIconProperty.h"

// The fields of a slug's face. The server uses the same names for them in every kind of row.
class SlugFace : public ISlugIconProperty {
public:
    int ColorId_1() const override { return ci1; }
    int ColorId_2() const override { return ci2; }
    int EyeId() const override { return eyi; }
    int EyebrowId() const override { return ebi; }
    int NoseId() const override { return ni; }
    int MouthId() const override { return mi; }

private:
    FIELD(int, eyi, ebi, ni, mi, ci1, ci2);
};
