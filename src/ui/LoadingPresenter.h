#pragma once

#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "framework/BaseMonoBehaviour.h"

// The crawling slug. It appears only during longer waits.
class LoadingPresenter : public BaseMonoBehaviour {
public:
    LoadingPresenter() { Interval = 80; }
    void OnEnable() override;
    void OnFrame() override;

private:
    FIELD(Handle<Image>, LoadingImage);  // a sheet of frames, of which one is seen
    FIELD(float, Interval);              // from one frame to the next, in milliseconds
    FIELD(Handle<CanvasGroup>, Picture);

    float _crawled = 0;  // milliseconds
};
