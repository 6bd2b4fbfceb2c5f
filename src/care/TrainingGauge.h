#pragma once

#include "care/TrainingPreview.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"

// One of a slug's four abilities, and what a training will make of it.
class TrainingGauge : public Component {
public:
    void Show(const TrainingPreview& preview) const;

private:
    FIELD(Handle<Text>, RankValue);
    FIELD(Handle<Slider>, BeforeSlider, AfterSlider);
};
