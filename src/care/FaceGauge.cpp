/*
 * Moves the crawler from its starting place by the gauge's width times its value: 100 at a width
 * of 200 and a value of 0.5.
 */
#include "care/FaceGauge.h"

#include "data/UserRacerModel.h"

namespace {
const ComponentType<FaceGauge> kType;
}

void FaceGauge::OnStart()
{
    SlugIconProperty.Initialize(UserRacerModel::Get()->FindSelectRacerById());
    const Vector2 start = Crawler->AnchoredPosition();
    Watch(this, [this] { return BeforeSlider->value; }).Subscribe(this, [this, start](float value) {
        Crawler->SetAnchoredPosition(start + Vector2(BeforeSlider->Host()->Size().x * value, 0));
    });
}
