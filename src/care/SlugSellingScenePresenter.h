#pragma once

#include "ways/FarewellPresenter.h"

// The world in which sold slugs are driven to their new farm. It ends with its music, or when the message has been
// read.
class SlugSellingScenePresenter : public FarewellPresenter {
public:
    void OnCreate() override;  // with its music
    void OnStart() override;
};
