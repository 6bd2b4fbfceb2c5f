#pragma once

#include <string>

class BattleSearchRaceResultEntity;
class GameBattleCreateEntity;
class UserBattleEntity;
class UserBattleRacerEntity;

// Which slugs the host of a battle admits: values of the BattleEnums, where 0 admits all.
struct BattleConditions {
    static BattleConditions Of(const GameBattleCreateEntity& form);
    static BattleConditions Of(const BattleSearchRaceResultEntity& found);
    static BattleConditions Of(const UserBattleEntity& battle);

    std::string OtherText() const;  // "金限定 見習い騎手限定": all but age and sex, which every race has
    bool Allow(const UserBattleRacerEntity& racer) const;

    int sex = 0, age = 0, rank = 0, color = 0, jockey = 0;
};
