/*
 * On a tap, shows the home's canvas and the footer again, unmarks the footer's tab and clears the
 * stack of screens that lay over the home.
 */
#include "framework/touch/ExCustomTrigger.h"
#include "racer/WorldCamera.h"
#include "ui/BackButtonPresenter.h"
#include "ui/LevelManager2.h"
#include "ways/MainView.h"

namespace {
// Leads from any screen over a home straight back to it.
class HomeButtonPresenter : public BackButtonPresenter {
    Stream<Handle<Object>> OnClickStream() const override { return ExCustomTrigger::OnClick(_button); }
    void DoWhenButtonDown() override
    {
        const auto levels = LevelManager2::Instance();
        levels->SetActiveRootObjectCanvas(true);
        LevelManager2::SetActiveFooterUI(true);
        levels->ResetSelectedFooterUI();
        // While the camera is zoomed in, the user extension is left as it is.
        if (!WorldCamera::IsZoomedIn()) MainView::SetActiveUserExtensionUI(true);
        levels->ClearStackRootObject();
    }
    bool IsBesideFooter() const override { return true; }
};
const ComponentType<HomeButtonPresenter> kType;
}
