/*
 * Hides the home before creating a screen over it, and brings home and footer back with a toast if
 * none came.
 */
#include "home/HomeScreens.h"

#include "ui/LevelManager2.h"

bool HomeScreens::Open(const CanvasTemplate& screen)
{
    LevelManager2::Instance()->SetActiveRootObjectCanvas(false);
    if (screen()) return true;
    TellNotReady();
    return false;
}

void HomeScreens::TellNotReady()
{
    LevelManager2::Instance()->SetActiveRootObjectCanvas(true);
    LevelManager2::SetActiveFooterUI(true);
    MainView::CreateToast("ここは ただいま準備中です。");
}
