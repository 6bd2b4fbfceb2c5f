#include "raceflow/RaceAdvice.h"

#include <algorithm>

#include "data/GameRaceOutlookModel.h"
#include "data/UserRacerEntity.h"
#include "shared/Racing.h"
#include "store/master/ExMasterRaceCardModel.h"

using namespace ExMasterRaceCardModel;

RaceWarning WarnOf(const MasterRaceCardEntity& race, const UserRacerEntity& racer, const MasterRaceCardModel::Cards& all)
{
    constexpr double kHardlyWon = 20, kWorthATry = 10;
    const auto odds = [&](const MasterRaceCardEntity& card) {
        const auto outlook = GameRaceOutlookModel::Get()->Find(racer.Id(), card.Id());
        return outlook ? outlook->Odds() : kWorthATry;
    };
    if (odds(race) < kHardlyWon) return RaceWarning::None;
    if (std::ranges::any_of(all, [&](const auto& card) { return odds(*card) < kWorthATry; })) return RaceWarning::TryOthers;
    if (ExConditionEnum::GetValue(racer.ConditionType()) >= Rules::kGoodForm) return RaceWarning::TrainMore;
    return racer.IsInDecline() ? RaceWarning::TrainUntilForm : RaceWarning::WaitForForm;
}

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
