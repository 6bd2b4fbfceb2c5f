#include "raceflow/RaceAdvice.h"

#include "data/UserRacerEntity.h"
#include "store/master/ExMasterRaceCardModel.h"

using namespace ExMasterRaceCardModel;

namespace {
// Only those, if there are any.
void Prefer(Cards& cards, const Cards& preferred)
{
    if (!preferred.empty()) cards = preferred;
}
}

Row<MasterRaceCardEntity> ChooseRaceCard(Cards cards, const UserRacerEntity& racer)
{
    cards = FindAllByOutDistance(cards, racer.DistanceMin(), racer.DistanceMax());
    if (racer.HasWonG1()) Prefer(cards, FindAllByIsG1G2G3(cards));
    if (racer.SexType() == SexEnum::Female) Prefer(cards, FindAllByFemale(cards));
    cards = FindAllByMinDistance(FindAllByMaxMoney(cards));
    Prefer(cards, FindAllByIsTightTurn(cards));
    return FindAllByMinId(cards);
}

Row<MasterRaceCardEntity> ChooseFirstRace(Cards cards, const UserRacerEntity& racer)
{
    Prefer(cards, FindAllByMinDistance(FindAllByInDistance(cards, racer.DistanceMin(), racer.DistanceMax())));
    return ChooseRaceCard(cards, racer);
}
