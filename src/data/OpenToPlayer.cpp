/*
 * Answers what is open to the player by filtering master tables with the player's own tables.
 * Homes leave out the one already rented, races depend on the selected racer, and missions depend
 * on completion and progress. Two separate tables describe missions: FindAllOf looks at
 * UserCompletedMissionModel, while the cleared and not cleared lists look at GameUserMissionModel
 * through StatusOf. The results are lists of rows, and none of the functions changes a table.
 */
#include "data/GameRaceCardModel.h"
#include "data/GameUserMissionModel.h"
#include "data/UserCompletedMissionModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerSkillModel.h"
#include "framework/ExCollection.h"
#include "store/master/ExMasterRaceCardModel.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterMissionModel.h"
#include "store/master/MasterRaceAgeConditionModel.h"
#include "store/master/MasterStableModel.h"

// Functions of the master tables that need the player's tables, which the room `store` must not include.
using Cards = MasterRaceCardModel::Cards;
using Missions = MasterMissionModel::Missions;

namespace {
// None stands in for a missing row, so callers can compare the status without a null check.
MissionStatusEnum StatusOf(const Row<MasterMissionEntity>& mission)
{
    const auto progress = GameUserMissionModel::Get()->FindById(mission->Id());
    return progress ? progress->MissionStatusType() : MissionStatusEnum::None;
}
}

// ---- Homes to rent

std::vector<Row<MasterGrasslandEntity>> MasterGrasslandModel::FindAllNotContract() const
{
    // The id is read once and captured by value, so the filter does not look up the player for
    // each farm.
    const int rented = UserModel::Player()->GrasslandId();
    return FindAllWhere([=](const auto& farm) { return farm.Id() != rented; });
}

std::vector<Row<MasterStableEntity>> MasterStableModel::FindAllNotContract() const
{
    const int rented = UserModel::Player()->StableId();
    return FindAllWhere([=](const auto& stable) { return stable.Id() != rented; });
}

// ---- Races of this month

std::vector<Row<MasterRaceAgeConditionEntity>> MasterRaceAgeConditionModel::FindBySelectRacerId() const
{
    const int ageMonth = UserRacerModel::Get()->FindSelectRacerById()->AgeMonth();
    return FindAllWhere([=](const auto& ages) { return ages.IsMetBy(ageMonth); });
}

Cards MasterRaceCardModel::FindPossibleRunRaceList() const
{
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    // Without a selected racer there is nothing to match the races against, so the list is empty.
    if (!racer) return {};
    // Hands over to the overload that takes plain values, which keeps the player's tables out of
    // it.
    return FindPossibleRunRaceList(UserModel::Player()->InGameMonth(),
                                   {.ageMonth = racer->AgeMonth(),
                                    .sex = racer->SexType(),
                                    .classId = racer->ClassId(),
                                    .mayRunWithOtherSex = UserRacerSkillModel::Get()->IsSelectRacerActivateNeither()});
}

Cards ExMasterRaceCardModel::FindAllByOtherRacerNotEntry(const Cards& cards)
{
    // The filter works on a copy because the caller's list is const; the order of the remaining
    // cards is kept.
    Cards left = cards;
    std::erase_if(left, [](const auto& card) { return GameRaceCardModel::Get()->HasRun(card->Id()); });
    return left;
}

// ---- Missions

Row<MasterMissionEntity> MasterMissionModel::FindThisWeekMission() const
{
    // Completion plays no part here, unlike in FindAllOf, so a mission the player has completed
    // can still be returned.
    return FindWhere([](const auto& mission) {
        return mission.Enable() && mission.MissionGroupType() == MissionGroupTypeEnum::ThisWeek;
    });
}

Missions MasterMissionModel::FindAllOf(MissionGroupTypeEnum group, bool isCompleted) const
{
    const auto completed = UserCompletedMissionModel::Get();
    const auto missions = FindAllWhere([&](const auto& mission) {
        // A mission counts as completed as soon as a row for it exists; whether its reward was
        // received is not asked. With isCompleted false, only missions without such a row remain.
        return mission.Enable() && mission.MissionGroupType() == group &&
               static_cast<bool>(completed->FindByMissionId(mission.Id())) == isCompleted;
    });
    return ExCollection::OrderBy(missions, [](const auto& mission) { return mission->Id(); });
}

Missions MasterMissionModel::GetClearedMission(const Missions& list)
{
    Missions cleared;
    // Exactly Cleared: a mission whose status is already beyond that is left out.
    std::ranges::copy_if(list, std::back_inserter(cleared),
                         [](const auto& mission) { return StatusOf(mission) == MissionStatusEnum::Cleared; });
    return cleared;
}

Missions MasterMissionModel::GetNotClearedMission(const Missions& list)
{
    Missions open;
    // Together with GetClearedMission this does not cover the whole list, since a status beyond
    // Cleared is in neither result.
    std::ranges::copy_if(list, std::back_inserter(open),
                         [](const auto& mission) { return StatusOf(mission) < MissionStatusEnum::Cleared; });
    return open;
}

Missions MasterMissionModel::OrderByClearedAndNotClearedMission(const Missions& list)
{
    // Cleared missions come first, and each group keeps the order it had in the list. For Opened,
    // Cleared and one beyond Cleared, the result is the Cleared one, then the Opened one, so it
    // can be shorter than the input.
    Missions ordered = GetClearedMission(list);
    std::ranges::copy(GetNotClearedMission(list), std::back_inserter(ordered));
    return ordered;
}
