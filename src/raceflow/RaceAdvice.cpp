#include "raceflow/RaceAdvice.h"

#include <algorithm>

#include "data/GameRaceOutlookModel.h"
#include "data/UserRacerEntity.h"
#include "race/sim/GameRacerModel.h"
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

// Who has run in front hardly ever does better from behind the next time: there the trainer leaves the choice open.
std::string NewsOfStrategy(const UserRaceRecordModel::Records& career, StrategyEnum best)
{
    if (career.empty()) return "";
    const bool hasLed = career.back()->raceStrategyId() <= static_cast<int>(StrategyEnum::Senkou);
    const bool shallLead = best <= StrategyEnum::Senkou;
    if (hasLed == shallLead) return "";
    if (career.back()->IsWin()) return shallLead ? "03050107" : "03050108";
    return shallLead ? "03050110" : "03050111";
}

Row<GameRacerEntity> FindRivalInTopForm()
{
    auto field = GameRacerModel::Get()->OrderByOddsX10();
    std::erase_if(field, [](const auto& racer) { return racer->IsPlayer(); });
    const auto isInTopForm = [](const auto& racer) { return racer->ConditionId() == Rules::kFormPeak; };
    const bool isTold = !field.empty() && isInTopForm(field.front()) && !isInTopForm(GameRacerModel::Get()->FindPlayer());
    return isTold ? field.front() : nullptr;
}
