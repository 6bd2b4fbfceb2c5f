/*
 * Dresses the object as the slug whose master id is its name, and resets its rotation each frame
 * to the yaw it started with.
 */
#include "tutorial/TutorialSlugPresenter.h"

#include "framework/ExNumber.h"
#include "store/master/MasterBaseRacerModel.h"

namespace {
const ComponentType<TutorialSlugPresenter> kType;
}

void TutorialSlugPresenter::OnStart()
{
    offsetRotate = Host()->EulerAngles();
    const auto master = MasterBaseRacerModel::Get()->FindById(ExNumber::ToInt(Host()->Name(), 0));
    // Without a matching slug the object keeps its look.
    if (master) GameRacerView::InitializeSlugAppearance(Host(), master);
}

void TutorialSlugPresenter::OnFrame() { Host()->TurnTo({0, offsetRotate.y, 0}); }
