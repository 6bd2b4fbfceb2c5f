#pragma once

#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// The first scene: gets ready what all others need, and leads to the title.
class BootScenePresenter : public BaseViewPresenter<CommonView> {
public:
    void OnCreate() override;
    void OnStart() override;

    static void CompleteOptions();  // turns on every option that was never set
};
