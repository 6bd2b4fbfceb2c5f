/*
 * Brings the conditions of a battle from three kinds of row into one set of numbers, so that the
 * text and the admission test work alike for a form, a search result and a stored battle. The
 * values are given by position and must keep the order of the fields: sex, age, rank, color,
 * jockey.
 */
#include "raceflow/BattleConditions.h"

#include "data/BattleSearchRaceResultEntity.h"
#include "data/GameBattleCreateModel.h"
#include "data/UserBattleModel.h"
#include "data/UserBattleRacerModel.h"
#include "framework/enums/BattleEnums.h"
#include "shared/Racing.h"
#include "store/master/MasterJockeyModel.h"

namespace {
// Without a jockey the id is 0, which as a condition admits all.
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
    // The space comes only before a later name: with rank 0 and the other two set, the text is the
    // color, one space and the jockey.
    const auto add = [&](int condition, const std::string& name) {
        if (condition > 0) text += (text.empty() ? "" : " ") + name;
    };
    add(rank, ExBattleRankEnum::NodeName(static_cast<BattleRankEnum>(rank)));
    add(color, ExBattleColorEnum::NodeName(static_cast<BattleColorEnum>(color)));
    add(jockey, ExBattleJockeyEnum::NodeName(static_cast<BattleJockeyEnum>(jockey)));
    return text;
}

bool BattleConditions::Allow(const UserBattleRacerEntity& racer) const
{
    return Rules::FirstHurdle({racer.SexType(), racer.Age(), racer.RarityId(), racer.BodyColorType(), IdOf(racer.MasterJockey())},
                              {sex, age, rank, color, jockey}) == Rules::BattleHurdle::None;
}
