/*
 * Shows the prizes of the race that was entered and loads the race at the first touch.
 */
#include "raceflow/CanvasRaceConfirmPresenter.h"

#include "data/UserHoldRaceModel.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "store/master/MasterRaceCardEntity.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<CanvasRaceConfirmPresenter> kType;
}

void CanvasRaceConfirmPresenter::OnStart()
{
    UserRacerInfoHeader->SetName(std::to_string(GlobalValue::selectedRacerId));
    const auto card = UserHoldRaceModel::Get()->First()->MasterRaceCard();
    // Places count from 1 and the boxes from 0, so box 0 shows the prize for place 1.
    for (int i = 0; i < std::ssize(PrizeValue); ++i) PrizeValue[i]->text = card->GetPrizeMoneyText(i + 1);
    ExCustomTrigger::OnScreenTouch(this).First().Subscribe(this, [] { WorldLevelManager::Instance()->ExecuteLoadRace(); });
}
