#pragma once

#include "engine/Field.h"
#include "store/master/ISlugIconProperty.h"

// A face under the names that the server has for it, whatever row it belongs to.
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
