#pragma once

#include "framework/BasePresenter.h"

// Offers the hot spring to a slug that is only tired. If the player declines, it leads back to the slug.
class ExhaustionHotSpringPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    Routine Offer() const;
};
