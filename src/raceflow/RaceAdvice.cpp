/*
 * Chooses one race by narrowing a list step by step. A wish that no race meets is dropped, so only
 * the distance step can empty the list.
 */
#include "raceflow/RaceAdvice.h"

#include "data/UserRacerEntity.h"
#include "store/master/ExMasterRaceCardModel.h"

using namespace ExMasterRaceCardModel;

namespace {
// Narrows `cards` to `preferred`, unless that is empty.
void Prefer(Cards& cards, const Cards& preferred)
{
    if (!preferred.empty()) cards = preferred;
}

// The highest prize; of these the shortest distance, then a wide turn.
Row<MasterRaceCardEntity> ChooseByPrize(const Cards& cards)
{
    Cards best = FindAllByMinDistance(FindAllByMaxMoney(cards));
    Prefer(best, FindAllByIsTightTurn(best));
    return FindAllByMinId(best);
}
}

Row<MasterRaceCardEntity> ChooseRaceCard(Cards cards, const UserRacerEntity& racer)
{
    cards = FindAllByOutDistance(cards, racer.DistanceMin(), racer.DistanceMax());
    // The wishes add up: a female G1 winner gets a race for females among the graded ones if there
    // is one, and otherwise keeps all the graded ones.
    if (racer.HasWonG1()) Prefer(cards, FindAllByIsG1G2G3(cards));
    if (racer.SexType() == SexEnum::Female) Prefer(cards, FindAllByFemale(cards));
    return ChooseByPrize(cards);
}

Row<MasterRaceCardEntity> ChooseFirstRace(Cards cards, const UserRacerEntity& racer)
{
    cards = FindAllByOutDistance(cards, racer.DistanceMin(), racer.DistanceMax());
    // Narrowed to the shortest before ChooseByPrize runs, so the prize decides only among those.
    Prefer(cards, FindAllByMinDistance(FindAllByInDistance(cards, racer.DistanceMin(), racer.DistanceMax())));
    return ChooseByPrize(cards);
}
