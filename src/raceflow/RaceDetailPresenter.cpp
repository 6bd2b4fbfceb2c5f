/*
 * Shows one race from either of two sources: the held race if there is one, otherwise the card
 * found as selected. The prizes and the course plan read only the card, so they work the same way
 * for both.
 */
#include "raceflow/RaceDetailPresenter.h"

#include "data/CourseShapeModel.h"
#include "data/UserBattleModel.h"
#include "data/UserHoldRaceModel.h"
#include "framework/state/GlobalValue.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterRacecourseInfoModel.h"

namespace {
const ComponentType<RaceDetailPresenter> kType;
}

void RaceDetailPresenter::OnStart()
{
    const auto held = UserHoldRaceModel::Get()->First();
    const auto card = held ? held->MasterRaceCard() : MasterRaceCardModel::Get()->FindSelectedRaceCard();

    if (held) {
        RaceFacts.ShowHeld(*held);
    } else {
        RaceFacts.Show(*card);
        RaceFacts.ShowGoing("???");  // unknown before the entry
    }
    const auto battle = held ? UserBattleModel::FindHeld() : nullptr;
    UserRacerInfoHeader->SetName(battle ? battle->NameOfHeader() : std::to_string(GlobalValue::selectedRacerId));
    // A first prize of 0 hides Prizes, and Stroll takes the opposite state.
    Prizes->SetActive(card->FirstPrizeMoney() > 0);
    Stroll->SetActive(!Prizes->IsActive());
    // Places count from 1, so index 0 shows the first prize.
    for (int i = 0; i < std::ssize(PrizeValue); ++i) PrizeValue[i]->text = card->GetPrizeMoneyText(i + 1);

    const auto blocks = MasterRacecourseInfoModel::Get()->FindAllByRacecourseTypeId(card->RacecourseId());
    CourseShapeModel::Get()->InitializeCourseShape(blocks);
    Course->LayOut(*card);
}
