#pragma once

#include "framework/BaseButtonPresenter.h"

// The button that closes a stacked canvas. The back key does the same, for the canvas on top.
class BackButtonPresenter : public BaseButtonPresenter {
public:
    void OnStart() override;

    // Whether it brings footer and header back, when another canvas remains.
    void EnableShowFooterUI(bool isShow) { showFooterUI = isShow; }
    void EnableShowHeaderUI(bool isShow) { _showHeaderUI = isShow; }

    void DoWhenButtonDown();

private:
    FIELD(bool, showFooterUI, _showHeaderUI);
};
