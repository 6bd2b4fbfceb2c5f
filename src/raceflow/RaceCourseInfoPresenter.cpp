#include "raceflow/RaceCourseInfoPresenter.h"

#include "data/UserHoldRaceModel.h"
#include "framework/ExCustomTrigger.h"
#include "store/master/MasterRaceCardEntity.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<RaceCourseInfoPresenter> kType;
}

void RaceCourseInfoPresenter::OnStart()
{
    const auto race = UserHoldRaceModel::Get()->First();
    RaceFacts.Show(*race->MasterRaceCard());
    RaceFacts.ShowDay(*race);
    ExCustomTrigger::OnClick(RaceDetailButton).Subscribe(this, [] {
        CommentaryManager::Instance()->ShowWindow(false);
        RaceView::CreateRaceDetailUI();
    });
    ExCustomTrigger::OnClick(PaddockButton).Subscribe(this, [] { WorldLevelManager::Instance()->ExecuteVisitPaddock(); });
}
