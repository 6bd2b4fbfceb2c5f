#pragma once

#include "ways/FarewellPresenter.h"

// The world in which retired slugs leave.
class SlugRetirePresenter : public FarewellPresenter {
public:
    void OnCreate() override;  // with its music
    void OnStart() override;
};
