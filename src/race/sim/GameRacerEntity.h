#pragma once

#include <string>
#include <vector>

#include "engine/Color.h"
#include "framework/enums/RaceRacerTypeEnum.h"
#include "framework/enums/StrategyEnum.h"
#include "race/sim/Runner.h"
#include "store/master/MasterJockeySkillEntity.h"
#include "store/master/MasterRacerSkillEntity.h"

class CourseShapeEntity;
class MasterJockeyEntity;
class MasterRaceCardEntity;

// One entrant of the current race, from the race card to the goal. Its Id is its gate, from 1 to 12.
class GameRacerEntity : public BaseEntity, public RunningState {
public:
    const std::string& Name() const { return n; }
    int racerId() const { return ri; }  // of the player's slug, or of a rival
    RaceRacerTypeEnum RaceRacerType() const { return ExRaceRacerTypeEnum::TypeByName2(rt); }
    bool IsPlayer() const { return RaceRacerType() == RaceRacerTypeEnum::PLAYER; }
    bool IsRival() const { return RaceRacerType() == RaceRacerTypeEnum::RIVAL; }

    int jockeyId() const { return ji; }
    int EffectiveJockeyId() const { return eji; }  // whose skills apply
    Row<MasterJockeyEntity> Jockey() const;
    Row<MasterJockeyEntity> EffectiveJockey() const;
    std::string GetJockeyPrefabPath() const;

    // ---- How it looks
    int EyeId() const { return eyi; }
    int EyebrowId() const { return ebi; }
    int NoseId() const { return ni; }
    int MouthId() const { return mi; }
    int BodyShapeId() const { return cnst; }
    int BodySizeId() const;
    int ColorPatternId() const { return cpi; }
    Color BodyColor() const;

    // ---- What the race card says
    int SexId() const { return se; }
    std::string Sex() const;
    int Age() const { return ag; }
    std::string AgeToString() const;
    int weight() const { return w; }
    std::string WeightToString() const;
    int DiffWithBestWeight() const;
    std::string DiffWithBestWeightText() const;  // "±0", "+4", "-6"
    int OddsX10() const { return os; }
    std::string OddsString() const;
    std::string OddsToString() const;
    int Popularity() const { return popularity; }  // 1 is the favourite
    std::string PopularityToString() const;

    // ---- What it can do today
    int Speed() const;
    int Stamina() const;
    int Accleration() const;
    int Spirit() const;
    int Power() const;  // this and the next three are the slug's own, whatever its form today
    int Temper() const;
    int Dexterity() const;
    int Instability() const;
    int ConditionId() const { return ci; }
    StrategyEnum Strategy() const;         // a skill may force it
    StrategyEnum GetBestStrategy() const;  // that its abilities suggest
    bool IsResting() const { return ir; }
    bool isLateStart() const { return ils && !_jockeySkill.isDisableLateStart && !_racerSkill.isDisableLateStart; }
    bool isExplosiveRun() const { return ier; }
    bool isRocketStart() const { return irs; }
    bool isQuickRun() const { return iqr; }
    const std::vector<int>& ActiveSkillIdList() const { return asi; }

    // From the shortest distance that suits it to the longest.
    int DistanceMin() const;
    int DistanceMax() const;
    int GetDistanceAdjustment(const MasterRaceCardEntity& raceCard) const;  // speed lost on a course outside that range

    // ---- Before the start, in this order
    void UpdatePropertyBySkills(const MasterJockeySkillEntity::Parameter& skill);
    void UpdatePropertyBySkills(const MasterRacerSkillEntity::Parameter& skill);
    void UpdatePropertyByDistance(const MasterRaceCardEntity& raceCard);
    void UpdatePropertyInStart();
    void CalcRealParameterValues();
    Runner ToRunner() const;

    // ---- On the course; `turn` is true when it runs clockwise
    bool activatedQuickRun() const;
    Row<CourseShapeEntity> CurrentCourseShape() const;
    Vector3 GetGlobalPosition(bool turn, bool isForStraightCamera) const;
    Vector3 GetGlobalRotation(bool turn) const;

    std::vector<int> enabledRacerSkillIdList;  // the skills that it shows in this race

private:
    int Overweight() const { return w - iw; }  // in kg; below 0 when it is too light
    int AtForm(int ability) const;

    FIELD(std::string, n, rt);
    FIELD(int, ri, ji, eji);
    FIELD(int, se, ag, w, iw, os, popularity);
    FIELD(int, cnst, gsi, cpi, ci1, ci2, eyi, ebi, ni, mi);
    FIELD(int, sp, st, ac, spr, di, fi);
    FIELD(int, ci, str);
    FIELD(bool, ils, ier, irs, iqr, ir);
    FIELD(std::vector<int>, asi);

    MasterJockeySkillEntity::Parameter _jockeySkill;
    MasterRacerSkillEntity::Parameter _racerSkill;
    struct { int speed = 0, stamina = 0, accleration = 0, spirit = 0; } _startAdjust;
    int _distanceAdjustment = 0;
    float _rateByForm = 1;
};
