#pragma once

#include "ways/FarewellPresenter.h"

// The world in which those who were sold are driven to their new farm. It lasts as long as its music.
class SlugSellingScenePresenter : public FarewellPresenter {
public:
    void OnCreate() override;  // with its music
    void OnStart() override;
};
