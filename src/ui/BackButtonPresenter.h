#pragma once

#include "framework/BaseButtonPresenter.h"

// The way back of a screen: a tap on the button, or the back key while its screen is the one that is seen. It closes a
// stacked canvas; a screen with a way of its own overrides `DoWhenButtonDown`.
class BackButtonPresenter : public BaseButtonPresenter {
public:
    static Handle<BackButtonPresenter> Of(Handle<Object> screen);  // none when the screen has no way back

    void OnStart() override;

    // Whether it brings footer and header back, when another canvas remains.
    void EnableShowFooterUI(bool isShow) { showFooterUI = isShow; }
    void EnableShowHeaderUI(bool isShow) { _showHeaderUI = isShow; }

    virtual void DoWhenButtonDown();
    virtual bool IsBesideFooter() const { return false; }  // its screen has the footer as well

private:
    FIELD(bool, showFooterUI, _showHeaderUI);
};
