#pragma once

#include "framework/touch/BaseButtonPresenter.h"

// The back button of a screen. While the screen is visible, the back key works like a tap on it. It closes the top
// canvas of the modal stack; override `DoWhenButtonDown` for anything else.
class BackButtonPresenter : public BaseButtonPresenter {
public:
    static Handle<BackButtonPresenter> Of(Handle<Object> screen);  // null if there is none

    void OnStart() override;

    // Whether going back shows footer and header when another canvas remains. Without one, they are always shown.
    void EnableShowFooterUI(bool isShow) { showFooterUI = isShow; }
    void EnableShowHeaderUI(bool isShow) { _showHeaderUI = isShow; }

    virtual void DoWhenButtonDown();
    virtual bool IsBesideFooter() const { return false; }  // whether its screen shows the footer, too

private:
    FIELD(bool, showFooterUI, _showHeaderUI);
};
