/*
 * Hands the simulation's field, in the order of its Ids, to the scroll list; both figures stay
 * empty if the field has no slug of the player's.
 */
#include "raceflow/RaceCardTable.h"

#include "race/sim/GameRacerModel.h"
#include "raceflow/RaceCardNodePresenter.h"
#include "ui/FillList.h"

namespace {
const ComponentType<RaceCardTable> kType;
}

void RaceCardTable::OnStart()
{
    const auto field = GameRacerModel::Get();
    FillList<RaceCardNodePresenter>(RaceCardScrollView, field->OrderById());
    const auto player = field->FindPlayer();
    PopularValue->text = player ? player->PopularityToString() : "";
    OddsValue->text = player ? player->OddsToString() : "";
}
