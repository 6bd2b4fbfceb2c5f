/*
 * Resolves the ids stored in a battle to master data and display text, and finds the battle by the
 * state it is in. Course questions go from the racecourse row to its place row and through Ask, so
 * a course without master data still gives an answer.
 */
#include "data/UserBattleModel.h"

#include "data/LocalTimeText.h"
#include "data/UserBattleRacerModel.h"
#include "data/UserHoldRaceModel.h"
#include "framework/enums/BattleEnums.h"
#include "framework/enums/SexEnum.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecourseInfoModel.h"

namespace {
using Course = MasterRacecourseEntity;
using Place = MasterRacecoursePlaceEntity;

// Returns an empty value if `row` is null: the battle may name a course that is not in the master data.
template <class T, class Answer>
Answer Ask(const Row<T>& row, Answer (T::*question)() const)
{
    // Answer() is "" for a text, false for a flag and a default Color for a colour, so callers
    // need no null check of their own.
    return row ? ((*row).*question)() : Answer();
}
}

std::string UserBattleEntity::NameOfHeader() const
{
    // The prefix is the one for battle racers, followed by the id of the player's slug: with buri
    // 12 the name ends in "12".
    return ExRaceRacerTypeEnum::ObjectNamePrefix(RaceRacerTypeEnum::BATTLE) + std::to_string(buri);
}

std::string UserBattleEntity::SexText() const { return ExSexEnum::Name(static_cast<SexEnum>(se)); }
std::string UserBattleEntity::AgeText() const { return ExBattleAgeEnum::NodeName(static_cast<BattleAgeEnum>(ai)); }

Row<MasterRacecourseEntity> UserBattleEntity::MasterRacecouse() const
{
    return MasterRacecourseModel::Get()->FindById(ri);
}

Row<MasterRacecoursePlaceEntity> UserBattleEntity::MasterRacecoursePlase() const
{
    const auto course = MasterRacecouse();
    // The place hangs on the course, so an unknown course has to be caught before it is asked for
    // its place.
    return course ? course->MasterRacecoursePlace() : nullptr;
}

std::vector<Row<MasterRacecourseInfoEntity>> UserBattleEntity::MasterRacecourseInfoList() const
{
    return MasterRacecourseInfoModel::Get()->FindAllByRacecourseTypeId(ri);
}

std::string UserBattleEntity::RacecourseName() const { return Ask(MasterRacecoursePlase(), &Place::NameWithTurn); }
std::string UserBattleEntity::DistanceText() const { return Ask(MasterRacecouse(), &Course::DistanceToString); }
bool UserBattleEntity::HasSlope() const { return Ask(MasterRacecoursePlase(), &Place::HasSlopedStraight); }
bool UserBattleEntity::HasTightTurn() const { return Ask(MasterRacecoursePlase(), &Place::HasTightTurn); }
Color UserBattleEntity::SlopeTextColor() const { return Ask(MasterRacecoursePlase(), &Place::SlopeTextColor); }
Color UserBattleEntity::TightTurnTextColor() const { return Ask(MasterRacecoursePlase(), &Place::TightTurnTextColor); }

// A start time that cannot be parsed becomes a default DateTime, so a caller cannot tell it from a
// real date by an error.
DateTime UserBattleEntity::StartDateTime() const { return DateTime::Parse(st).value_or(DateTime()); }
std::string UserBattleEntity::StartTime() const { return "開催日時：" + LocalTimeText(st, "M/d (ddd) H:mm"); }

Row<UserBattleEntity> UserBattleModel::FindWaiting()
{
    return FindBy([](const UserBattleEntity& battle) {
        // A battle with a result is over, and one whose slug is no longer found in the team does
        // not count as waiting either.
        return !battle.IsHavingResult() && UserBattleRacerModel::FindById(battle.BattleUserRacerId());
    });
}

Row<UserBattleEntity> UserBattleModel::FindHeld()
{
    constexpr int kUseOfBattles = 2;  // the RaceUseType() of battles
    const auto card = UserHoldRaceModel::Get()->First()->MasterRaceCard();
    return card->RaceUseType() == kUseOfBattles ? First() : nullptr;
}
