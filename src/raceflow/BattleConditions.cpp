#include "raceflow/BattleConditions.h"

#include "data/BattleSearchRaceResultEntity.h"
#include "data/GameBattleCreateModel.h"
#include "data/UserBattleModel.h"
#include "data/UserBattleRacerModel.h"
#include "engine/TableOf.h"
#include "framework/BattleEnums.h"
#include "net/ResultCodeType.h"
#include "store/master/MasterJockeyModel.h"

namespace {
struct Years { BattleAgeEnum key; int from, to; };
constexpr auto kYears = TableOf<Years>({
    {BattleAgeEnum::Default, 0, 99},
    {BattleAgeEnum::TwoAge, 2, 2},
    {BattleAgeEnum::ThreeAge, 3, 3},
    {BattleAgeEnum::ThreeAgeOver, 3, 99},
    {BattleAgeEnum::FourAgeOver, 4, 99},
});

int IdOf(const Row<MasterJockeyEntity>& jockey) { return jockey ? jockey->Id() : 0; }
}

BattleConditions BattleConditions::Of(const GameBattleCreateEntity& form)
{
    return {form.SexId(), form.AgeId(), form.RankId(), form.RacerColorId(), form.BattleJockeyId()};
}

BattleConditions BattleConditions::Of(const BattleSearchRaceResultEntity& found)
{
    return {static_cast<int>(found.SexType()), found.AgeId(), found.RacerRarityId(), found.RacerColorId(),
            IdOf(found.BattleJockeyId())};
}

BattleConditions BattleConditions::Of(const UserBattleEntity& battle)
{
    return {battle.SexId(), battle.AgeId(), battle.RacerRarityId(), battle.RacerColorId(), battle.BattleJockeyId()};
}

std::string BattleConditions::OtherText() const
{
    std::string text;
    const auto add = [&](int condition, const std::string& name) {
        if (condition > 0) text += (text.empty() ? "" : " ") + name;
    };
    add(rank, ExBattleRankEnum::NodeName(static_cast<BattleRankEnum>(rank)));
    add(color, ExBattleColorEnum::NodeName(static_cast<BattleColorEnum>(color)));
    add(jockey, ExBattleJockeyEnum::NodeName(static_cast<BattleJockeyEnum>(jockey)));
    return text;
}

// The server refuses for the same reasons, in the same order.
std::string BattleConditions::WhyNot(const UserBattleRacerEntity& racer) const
{
    using enum ResultCodeType;
    const Years& years = kYears[static_cast<BattleAgeEnum>(age)];
    const struct { bool isWrong; ResultCodeType why; } reasons[] = {
        {sex > 0 && racer.SexId() != sex, BattleErrorInvalidSex},
        {racer.Age() < years.from || racer.Age() > years.to, BattleErrorInvalidAge},
        {rank > 0 && racer.RarityId() > rank, BattleErrorInvalidRarity},
        {color > 0 && static_cast<int>(racer.BodyColorType()) != color, BattleErrorInvalidColor},
        {jockey > 0 && IdOf(racer.MasterJockey()) != jockey, BattleErrorInvalidJockey},
    };
    for (const auto& [isWrong, why] : reasons)
        if (isWrong) return ExResultCodeType::Message(why);
    return "";
}
