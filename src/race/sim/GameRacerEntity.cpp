/*
 * Works out the values a racer runs with from its stored ones. An ability is the stored value
 * scaled by form, plus what the jockey's skill, the racer's skill and the start add. The jockey's
 * skill has to be applied before the distance, whose limits it shifts, and both skills before
 * UpdatePropertyInStart, which reads the form and strategy they may change.
 * CalcRealParameterValues then passes the sums on to RunningState. The last methods turn the
 * present place on the course into one in the world.
 */
#include "race/sim/GameRacerEntity.h"

#include <algorithm>

#include "data/CourseShapeModel.h"
#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"
#include "framework/enums/GameColor.h"
#include "framework/enums/SexEnum.h"
#include "framework/state/GameDataManager.h"
#include "race/sim/RaceGameLogic.h"
#include "shared/Racing.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacerDistanceModel.h"
#include "store/master/SlugUtil.h"

namespace {
// Moves a slug's form by `steps`. A move that would end beyond the peak ends at the peak.
int MoveForm(int form, int steps)
{
    // The sign of steps tells from which side the peak is neared. One below the peak, a move by 3
    // ends at the peak; two above it, a move by -1 ends one above. A move by 0 changes nothing.
    const int moved = form + steps;
    const bool isBeyond = (steps > 0 && moved > Rules::kFormPeak) || (steps < 0 && moved < Rules::kFormPeak);
    return isBeyond ? Rules::kFormPeak : moved;
}

int AskSlugBehind(const GameRacerEntity& racer, int (AnySlug::*trait)() const)
{
    // Generic, for the two models give rows of different types. Without a slug the answer is 0.
    const auto ask = [=](const auto& slug) { return slug ? ((*slug).*trait)() : 0; };
    return racer.IsPlayer() ? ask(UserRacerModel::Get()->FindById(racer.racerId()))
                            : ask(MasterBaseRacerModel::Get()->FindById(racer.racerId()));
}
}

Row<MasterJockeyEntity> GameRacerEntity::Jockey() const { return MasterJockeyModel::Get()->FindById(ji); }
Row<MasterJockeyEntity> GameRacerEntity::EffectiveJockey() const { return MasterJockeyModel::Get()->FindById(eji); }

std::string GameRacerEntity::GetJockeyPrefabPath() const
{
    return "Prefabs/Jockey/Jockey_" + std::to_string(Jockey()->ResourceId());
}

int GameRacerEntity::BodySizeId() const { return SlugUtil::GetBodySizeId(gsi); }
Color GameRacerEntity::BodyColor() const { return GameColor::ColorCombination(ci1, ci2); }

std::string GameRacerEntity::Sex() const { return ExSexEnum::Name(static_cast<SexEnum>(se)); }
std::string GameRacerEntity::AgeToString() const { return std::to_string(ag) + "歳"; }
std::string GameRacerEntity::WeightToString() const { return std::to_string(w) + "kg"; }

int GameRacerEntity::DiffWithBestWeight() const { return std::abs(Overweight()); }

std::string GameRacerEntity::DiffWithBestWeightText() const
{
    if (w == iw) return "±0";
    // A negative number brings its own sign, so only the plus is added.
    return (w > iw ? "+" : "") + std::to_string(Overweight());
}

std::string GameRacerEntity::OddsString() const
{
    std::string odds = std::to_string(os);
    // Sets the point before the last digit: 35 becomes 3.5 and 120 becomes 12.0.
    return odds.insert(odds.size() - 1, ".");
}

std::string GameRacerEntity::OddsToString() const { return OddsString() + GameConstants::Unit::Double; }
std::string GameRacerEntity::PopularityToString() const
{
    return std::to_string(popularity) + GameConstants::Unit::Popularity;
}

// The fraction is cut off, not rounded: 55 at a rate of 0.9 gives 49. Skills and adjustments are
// added after this, so form does not scale them.
int GameRacerEntity::AtForm(int ability) const { return static_cast<int>(static_cast<float>(ability) * _rateByForm); }

int GameRacerEntity::Speed() const
{
    // Speed alone also pays for a distance that does not suit the racer.
    return AtForm(sp) + _jockeySkill.speed + _racerSkill.speed + _startAdjust.speed - _distanceAdjustment;
}

int GameRacerEntity::Stamina() const
{
    return AtForm(st) + _jockeySkill.stamina + _racerSkill.stamina + _startAdjust.stamina;
}

int GameRacerEntity::Accleration() const
{
    return AtForm(ac) + _jockeySkill.acceleration + _racerSkill.acceleration + _startAdjust.accleration;
}

int GameRacerEntity::Spirit() const
{
    return AtForm(spr) + _jockeySkill.spirit + _racerSkill.spirit + _startAdjust.spirit;
}

int GameRacerEntity::Power() const { return AskSlugBehind(*this, &AnySlug::Power); }
int GameRacerEntity::Temper() const { return AskSlugBehind(*this, &AnySlug::Temper); }
int GameRacerEntity::Dexterity() const { return AskSlugBehind(*this, &AnySlug::Dexterity); }
int GameRacerEntity::Instability() const { return AskSlugBehind(*this, &AnySlug::Instability); }

StrategyEnum GameRacerEntity::Strategy() const
{
    // A strategy from the racer's skill goes before the racer's own, with 0 meaning that the skill
    // sets none. Values outside the known range become Nige, so the table in UpdatePropertyInStart
    // is read only with a known strategy.
    const auto strategy = static_cast<StrategyEnum>(_racerSkill.strategy != 0 ? _racerSkill.strategy : str);
    const bool isKnown = strategy >= StrategyEnum::Nige && strategy <= StrategyEnum::Oikomi;
    return isKnown ? strategy : StrategyEnum::Nige;
}

StrategyEnum GameRacerEntity::GetBestStrategy() const
{
    // Judges by the present sums, so the answer can change with each update of skills, distance or
    // start.
    return Rules::BestStrategy(
        {.speed = Speed(), .stamina = Stamina(), .acceleration = Accleration(), .spirit = Spirit()});
}

int GameRacerEntity::DistanceMin() const
{
    return MasterRacerDistanceModel::Get()->FindById(di)->Min() + _jockeySkill.distance;
}

int GameRacerEntity::DistanceMax() const
{
    // Starts from DistanceMin, which already holds the jockey's distance bonus. Flexibility is
    // added at this end only.
    return Rules::LongestDistance(DistanceMin(), fi) + _jockeySkill.flexibility;
}

int GameRacerEntity::GetDistanceAdjustment(const MasterRaceCardEntity& raceCard) const
{
    return Rules::SpeedLostTo(raceCard.MarginWithDistance(DistanceMin(), DistanceMax()));
}

void GameRacerEntity::UpdatePropertyBySkills(const MasterJockeySkillEntity::Parameter& skill)
{
    _jockeySkill = skill;
    // A form given by the skill replaces the present one, and 0 means that none is given.
    // Otherwise the form is moved from where it is, so a second call would move it again.
    ci = skill.form != 0 ? skill.form : MoveForm(ci, skill.formAdd);
}

void GameRacerEntity::UpdatePropertyBySkills(const MasterRacerSkillEntity::Parameter& skill)
{
    _racerSkill = skill;
    irs = skill.isEnableFastStart;
    iqr = skill.isEnableQuickRun;
}

void GameRacerEntity::UpdatePropertyByDistance(const MasterRaceCardEntity& raceCard)
{
    // Kept until the next call: a later change of the jockey's skill does not reach it by itself.
    _distanceAdjustment = GetDistanceAdjustment(raceCard);
}

// Overweight costs speed, underweight stamina.
void GameRacerEntity::UpdatePropertyInStart()
{
    const auto& byStrategy = GameConstants::RACE_STRATEGY_PARAMETER_ADJUSTMENT[static_cast<int>(Strategy())];
    // Overweight by 4 takes 4 from speed and nothing from stamina; underweight by 3 takes 3 from
    // stamina and nothing from speed.
    _startAdjust.speed = static_cast<int>(byStrategy.speed) - std::max(Overweight(), 0);
    _startAdjust.stamina = static_cast<int>(byStrategy.stamina) + std::min(Overweight(), 0);
    _startAdjust.accleration = static_cast<int>(byStrategy.accleration);
    _startAdjust.spirit = static_cast<int>(byStrategy.spirit);
    // AtForm uses this rate for all four abilities, so the form has to be final by now.
    _rateByForm = Rules::FormRate(ci);
}

void GameRacerEntity::CalcRealParameterValues()
{
    // The method of RunningState has the same name and is hidden by this one, so it must be named
    // in full.
    RunningState::CalcRealParameterValues(Speed(), Stamina(), Accleration(), Spirit());
}

Runner GameRacerEntity::ToRunner() const
{
    Runner runner{*this};
    // What follows comes from this class's own methods, so that a strategy set by a skill reaches
    // the runner too.
    runner.id = Id();
    runner.strategy = Strategy();
    runner.isRocketStart = isRocketStart();
    runner.isLateStart = isLateStart();
    runner.isQuickRun = isQuickRun();
    return runner;
}

bool GameRacerEntity::activatedQuickRun() const
{
    return RunningState::activatedQuickRun(GameDataManager::Instance()->_goalPosition);
}

Row<CourseShapeEntity> GameRacerEntity::CurrentCourseShape() const
{
    // Block ids count from 1 and shapes from 0: block 3 has shape 2. Block 0 is given shape 0 as
    // well, instead of -1.
    return CourseShapeModel::Get()->FindById(std::max(CurrentBlockId - 1, 0));
}

Vector3 GameRacerEntity::GetGlobalPosition(bool turn, bool isForStraightCamera) const
{
    // For the straight camera the sideways place is left out, so the point follows the racer's way
    // ahead but not its swerving.
    const Vector2 position{presentPosition.x, isForStraightCamera ? 0 : presentPosition.y};
    return RaceGameLogic::ToGlobalPosition(position, *CurrentCourseShape(), turn);
}

Vector3 GameRacerEntity::GetGlobalRotation(bool turn) const
{
    const auto block = CurrentCourseShape();
    Vector3 rotation = RaceGameLogic::ToGlobalRotation(presentPosition, *block, turn);
    // Replaces the x angle with the lean in the curve, which depends on speed and weight; the
    // other two angles stay as the course gives them.
    rotation.x = RaceGameLogic::RotateWithCurve(presentVector.x, weight(), *block, turn);
    return rotation;
}
