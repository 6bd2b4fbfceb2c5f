#pragma once

#include "engine/ui/Slider.h"
#include "framework/BaseMonoBehaviour.h"
#include "racer/SlugIconProperty.h"

// The face of the slug that the screen is about crawls on the tip of a gauge.
class FaceGauge : public BaseMonoBehaviour {
public:
    void OnStart() override;

private:
    FIELD(Handle<Slider>, BeforeSlider);
    FIELD(Handle<Object>, Crawler);
    FIELD(::SlugIconProperty, SlugIconProperty);
};
