/*
 * Leads taps and presses of the back key to the same virtual DoWhenButtonDown, so that an override
 * changes both.
 */
#include "ui/BackButtonPresenter.h"

#include "engine/ui/Canvas.h"
#include "ui/BackKey.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<BackButtonPresenter> kType;
}

Handle<BackButtonPresenter> BackButtonPresenter::Of(Handle<Object> screen)
{
    return screen->GetFirstBelow<BackButtonPresenter>();
}

void BackButtonPresenter::OnStart()
{
    OnClickStream().Subscribe(this, [this] { DoWhenButtonDown(); });

    const auto canvas = LevelManager2::Instance()->GetRootCanvas(Host());
    // Evaluated at each press, not once at start, as the canvas may be disabled or gone by then.
    const auto isSeen = [canvas] { return canvas && canvas->IsEnabled() && MayGoBack(); };
    OnBackKey(Host(), isSeen).Subscribe(this, [this] { DoWhenButtonDown(); });
}

void BackButtonPresenter::DoWhenButtonDown()
{
    // A false flag leaves the footer as it is; it does not hide it.
    if (showFooterUI) LevelManager2::SetActiveFooterUI(true);
    if (_showHeaderUI) LevelManager2::SetActiveHeaderUI(true);
    LevelManager2::Instance()->ClearLastStackObject(1);
}
