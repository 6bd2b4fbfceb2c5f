/*
 * Shows the first held race, which must exist by the time OnStart runs, and wires the two buttons;
 * the commentary window is put away before the details open.
 */
#include "raceflow/RaceCourseInfoPresenter.h"

#include "data/UserHoldRaceModel.h"
#include "framework/touch/ExCustomTrigger.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<RaceCourseInfoPresenter> kType;
}

void RaceCourseInfoPresenter::OnStart()
{
    RaceFacts.ShowHeld(*UserHoldRaceModel::Get()->First());
    ExCustomTrigger::OnClick(RaceDetailButton).Subscribe(this, [] {
        CommentaryManager::Instance()->ShowWindow(false);
        RaceView::CreateRaceDetailUI();
    });
    ExCustomTrigger::OnClick(PaddockButton).Subscribe(this, [] { WorldLevelManager::Instance()->ExecuteVisitPaddock(); });
}
