#pragma once

#include "care/TrainingPreview.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"

// One of a slug's four abilities, and what a training makes of it.
class TrainingGauge : public Component {
public:
    void Show(const TrainingPreview& preview) const;
    Routine Climb(int before, int after, int step);  // after the training

private:
    void Announce(RarityEnum rank) const;

    FIELD(Handle<Text>, RankValue);
    FIELD(Handle<Slider>, BeforeSlider, AfterSlider);
    FIELD(Optional<Object>, Crawler);
};
