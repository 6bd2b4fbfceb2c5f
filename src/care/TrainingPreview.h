#pragma once

#include "framework/enums/RarityEnum.h"

// What a training will do to one parameter: its rank afterwards, and how far it fills the scale of a rank before and
// after.
struct TrainingPreview {
    RarityEnum rank;
    float before, after;

    static TrainingPreview Of(int value, int limit, int step);
    // How far `shown` fills the scale of the rank that `value` has.
    static float Fill(float value, float shown);
};
