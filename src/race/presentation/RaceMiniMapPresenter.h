#pragma once

#include "framework/BasePresenter.h"

// The map of the race. It leaves before the last straight.
class RaceMiniMapPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    Routine InvisibleMiniMap();

    FIELD(Handle<Object>, MiniMapImage);
};
