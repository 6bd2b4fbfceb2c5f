/*
 * Holds the entrants of the current race and takes them from the race card to the simulated
 * result. InitializeField loads the rows and starts the live ranking anew. The skills, the start
 * adjustments and the real parameter values are then worked out in that order for each racer.
 * SimulateRace turns the prepared racers into Runners, runs the whole race at once and puts the
 * entrants at its first step; UpdateSkipPosition can later move them to another step. The
 * orderings are sorted anew at each call, so they follow whatever the racers hold at that moment.
 */
#include "race/sim/GameRacerModel.h"

#include <algorithm>

#include "data/CourseShapeModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserModel.h"
#include "data/UserRacerAwakeningSkillModel.h"
#include "framework/ExCollection.h"
#include "framework/GameConstants.h"
#include "framework/state/GameDataManager.h"
#include "race/sim/StopWatch.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterJockeySkillModel.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecoursePlaceModel.h"
#include "store/master/MasterRacerSkillModel.h"

// The header declares this instantiation extern, so it has to be emitted here; without it, callers
// in other source files would not link.
template std::shared_ptr<GameRacerModel> CacheManager::GetClass();

using namespace ExCollection;

namespace {
using Racers = GameRacerModel::Racers;
using Situation = MasterRacerSkillEntity::Situation;

bool IsSlowPace(const Racers& racers)
{
    // Takes at least 6 racers whose strategy is Sashi or comes after it in the enum; 5 are not
    // enough, however small the field.
    return std::ranges::count_if(racers, [](const auto& r) { return r->Strategy() >= StrategyEnum::Sashi; }) > 5;
}

// The racer's own skills, plus the quick run if the player's slug has awakened to it.
std::vector<int> SkillIdsOf(const GameRacerEntity& racer)
{
    constexpr int kQuickRun = GameConstants::Value::SkillIdQuickRun;
    std::vector<int> skillIds = racer.ActiveSkillIdList();
    // The awakened skills are looked up by the id of a player's slug. A rival's racerId is not one
    // of those, so it must not reach the look-up.
    if (!racer.IsPlayer()) return skillIds;
    const auto awakened = UserRacerAwakeningSkillModel::Get()->FindAllSkillByUserRacerId(racer.racerId());
    if (std::ranges::any_of(awakened, [](const auto& skill) { return skill->racerSkillId() == kQuickRun; }))
        skillIds.push_back(kQuickRun);
    return skillIds;
}

auto GetJockeySkillParam(const GameRacerEntity& racer, const MasterRaceCardEntity& raceCard)
{
    const auto jockey = racer.EffectiveJockey();
    // A racer without an effective jockey, or whose jockey's skill is not found, gets a
    // default-constructed Parameter.
    const auto skill = jockey ? MasterJockeySkillModel::Get()->FindById(jockey->JockeySkillId()) : nullptr;
    if (!skill) return MasterJockeySkillEntity::Parameter();
    return skill->GetParameter({.raceGrade = raceCard.RaceGradeId(),
                                .raceAge = raceCard.RaceAgeConditionId(),
                                .sex = racer.SexId(),
                                .form = racer.ConditionId(),
                                .strategy = static_cast<int>(racer.Strategy())},
                               jockey->Value());
}

// Merges the parameters of all the racer's skills and records the enabled ones on the racer. The
// situation is a copy, so what is filled in here for one racer does not reach the next. The list
// is only appended to, so a second run on the same racer would list its skills twice.
MasterRacerSkillEntity::Parameter GetRacerSkillParam(GameRacerEntity& racer, Situation situation)
{
    situation.isResting = racer.IsResting();
    situation.isExplosiveRun = racer.isExplosiveRun();
    situation.isQuickRun = racer.isQuickRun();
    situation.isRocketStart = racer.isRocketStart();
    situation.popularity = racer.Popularity();

    MasterRacerSkillEntity::Parameter result;
    for (const int skillId : SkillIdsOf(racer)) {
        // Each skill gets its own roll, so one lucky draw does not decide for all of them. It is
        // drawn before the look-up, so an unknown id uses up a roll too.
        situation.roll = BaseCalculation::GetRandomPercent();
        const auto skill = MasterRacerSkillModel::Get()->FindById(skillId);
        if (!skill) continue;
        const auto parameter = skill->GetParameter(situation);
        result.Merge(parameter);
        if (parameter.isEnabled) racer.enabledRacerSkillIdList.push_back(skillId);
    }
    return result;
}
}

void GameRacerModel::InitializeField(const Value& rows)
{
    // The old entrants go first, so that none of them is left among the new ones.
    DeleteAll();
    BaseModel::InitializeField(rows);
    std::vector<int>& ranking = GameDataManager::Instance()->_realTimeRankingList;
    ranking.clear();
    // Nobody has run yet, so the shared ranking starts in table order.
    for (const auto& racer : FindAll()) ranking.push_back(racer->Id());
}

Row<GameRacerEntity> GameRacerModel::FindPlayer() const
{
    return FindWhere([](const GameRacerEntity& racer) { return racer.IsPlayer(); });
}

Racers GameRacerModel::OrderById() const { return OrderBy(FindAll(), &GameRacerEntity::Id); }
Racers GameRacerModel::OrderByOddsX10() const { return OrderBy(FindAll(), &GameRacerEntity::OddsX10); }
Racers GameRacerModel::OrderByDescendingSpeed() const { return OrderByDescending(FindAll(), &GameRacerEntity::Speed); }

Racers GameRacerModel::OrderByDescendingStamina() const
{
    return OrderByDescending(FindAll(), &GameRacerEntity::Stamina);
}

Racers GameRacerModel::OrderByDescendingAcceleration() const
{
    return OrderByDescending(FindAll(), &GameRacerEntity::Accleration);
}

Racers GameRacerModel::OrderByDescendingSpirit() const
{
    return OrderByDescending(FindAll(), &GameRacerEntity::Spirit);
}

Racers GameRacerModel::OrderByPositionX() const
{
    return OrderByDescending(FindAll(), [](const auto& racer) { return racer->prevRunningParameter.position.x; });
}

Racers GameRacerModel::OrderFromInsideByPositionY() const
{
    return OrderBy(FindAll(), [](const auto& racer) { return racer->prevRunningParameter.position.y; });
}

Row<GameRacerEntity> GameRacerModel::FindFastestRacer() const
{
    // Compares only the speed along the course, not the sideways part. An empty field makes at(0)
    // throw.
    return OrderByDescending(FindAll(), [](const auto& racer) { return racer->presentVector.x; }).at(0);
}

void GameRacerModel::UpdatePropertyBySkills(const MasterRaceCardEntity& raceCard)
{
    const auto heldRace = UserHoldRaceModel::Get()->First();
    const auto place = raceCard.RacecoursePlaceEntity();
    Situation situation{};
    situation.raceCourceCondition = heldRace->RaceCourseConditionType();
    situation.raceCourceWeather = heldRace->RaceCourseWeatherType();
    situation.season = UserModel::Player()->CurrentSeason();
    situation.raceGrade = raceCard.RaceGradeId();
    situation.hasSlopedStraight = place->HasSlopedStraight();
    situation.isClockwise = place->IsClockwise();

    for (const auto& racer : FindAll()) {
        // The jockey's skill goes first, because it can change the strategy that the pace count
        // reads. Racers are finished one at a time: the pace seen by the third reflects the skills
        // of the first two and its own jockey's, but not yet those of the fourth.
        racer->UpdatePropertyBySkills(GetJockeySkillParam(*racer, raceCard));
        situation.isSlowPace = IsSlowPace(FindAll());  // may change each time: a skill can force a strategy
        racer->UpdatePropertyBySkills(GetRacerSkillParam(*racer, situation));
        racer->UpdatePropertyByDistance(raceCard);
    }
}

void GameRacerModel::UpdatePropertyInStart()
{
    for (const auto& racer : FindAll()) racer->UpdatePropertyInStart();
}

void GameRacerModel::CalcRealParameterValues()
{
    for (const auto& racer : FindAll()) racer->CalcRealParameterValues();
}

SimulatedRace GameRacerModel::SimulateRace(bool hasSlope)
{
    std::vector<Runner> runners;
    // In gate order, as in LeadIf, so that both runs hand the same line-up to the simulation.
    for (const auto& racer : OrderById()) runners.push_back(racer->ToRunner());
    StopWatch::Start();
    // The leading :: is needed, since this member hides the free function of the same name.
    SimulatedRace race = ::SimulateRace(runners, {CourseShapeModel::Get()->Blocks(), hasSlope});
    StopWatch::Stop();
    UpdateSkipPosition(race.steps, 0);
    return race;
}

void GameRacerModel::UpdateSkipPosition(const RaceSteps& steps, int newShiftPoint)
{
    // Entries are matched by id, so their order within the step does not matter, but each id must
    // be that of a racer in the field.
    for (const ForSkipParameter& racer : steps.At(newShiftPoint)) FindById(racer.id)->CopySkipData(racer);
}
