/*
 * Shows one ability as a rank name and two sliders, either at once from a finished preview or as a
 * routine that raises the value step by step. During the climb both sliders use the scale of the
 * rank that the current value has, so they start over on a new scale when a rank is passed.
 */
#include "care/TrainingGauge.h"

#include <algorithm>

#include "framework/AudioManager2.h"
#include "racer/Labels.h"
#include "store/master/RankCalculation.h"

namespace {
const ComponentType<TrainingGauge> kType;
constexpr float kSteps = 20;
constexpr double kPause = 1, kStepSeconds = 0.05;
}

void TrainingGauge::Show(const TrainingPreview& preview) const
{
    SetRank(RankValue, preview.rank, ExRarityEnum::Name(preview.rank));
    BeforeSlider->value = preview.before;
    AfterSlider->value = preview.after;
}

Routine TrainingGauge::Climb(int before, int after, int step)
{
    auto now = static_cast<float>(before);
    const auto end = static_cast<float>(after), expected = static_cast<float>(before + step);
    RarityEnum rank = RankCalculation::GetParameterRank(before);
    Show({rank, TrainingPreview::Fill(now, now), TrainingPreview::Fill(now, expected)});
    if (Crawler) Crawler->SetActive(before < after);
    co_await Seconds(kPause);

    bool hasNewRank = false;
    // Twenty strides with 0.05 seconds between them take about one second whatever the gain: from
    // 100 to 130 each stride is 1.5.
    const float stride = (end - now) / kSteps;
    while (now < end) {
        now = std::min(now + stride, end);
        BeforeSlider->value = TrainingPreview::Fill(now, now);
        AfterSlider->value = TrainingPreview::Fill(now, expected);
        // The cast drops the fraction, so a rank counts only once its whole number is reached.
        const RarityEnum reached = RankCalculation::GetParameterRank(static_cast<int>(now));
        if (reached != rank) {
            Announce(rank = reached);
            hasNewRank = true;
        }
        co_await Seconds(kStepSeconds);
    }
    BeforeSlider->value = AfterSlider->value = TrainingPreview::Fill(end, end);
    // Announce has already emphasized a new rank; this is for a gain within the old one.
    if (before < after && !hasNewRank) Emphasize(RankValue);
}

void TrainingGauge::Announce(RarityEnum rank) const
{
    RankValue->text = ExRarityEnum::Name(rank);
    Emphasize(RankValue);
    AudioManager2::Instance()->PlaySE("se_19");
}
