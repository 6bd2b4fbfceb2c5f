#include "care/TrainingGauge.h"

#include "framework/GameColor.h"

namespace {
const ComponentType<TrainingGauge> kType;
}

void TrainingGauge::Show(const TrainingPreview& preview) const
{
    RankValue->text = ExRarityEnum::Name(preview.rank);
    GameColor::SetRankColor(RankValue, preview.rank);
    BeforeSlider->value = preview.before;
    AfterSlider->value = preview.after;
}
