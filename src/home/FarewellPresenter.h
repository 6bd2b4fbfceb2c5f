#pragma once

#include "framework/BaseViewPresenter.h"
#include "home/MainView.h"

// What all farewells have in common: they end where the slug has lived.
class FarewellPresenter : public GameCore::BaseViewPresenter<MainView> {
public:
    // The world that shows it says where that was, before the first frame.
    void SetReturnToGarden() { _doesReturnToGarden = true; }
    void SetReturnToTraining() { _doesReturnToGarden = false; }

protected:
    void BackToMainScene() const;

private:
    bool _doesReturnToGarden = false;
};
