#pragma once

#include "ways/FarewellPresenter.h"

// The world in which those who have retired go their way.
class SlugRetirePresenter : public FarewellPresenter {
public:
    void OnCreate() override;  // with its music
    void OnStart() override;
};
