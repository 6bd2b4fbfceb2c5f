#include "store/master/MasterRaceCardModel.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerSkillModel.h"
#include "framework/GameDataManager.h"

using Cards = MasterRaceCardModel::Cards;

namespace {
bool IsOffered(const MasterRaceCardEntity& card, int month) { return card.Month() == month && card.RaceUseType() == 0; }
}

Cards MasterRaceCardModel::FindAllGradeRaceByMonth(int month) const
{
    return FindAllWhere([=](const auto& card) { return card.RaceGradeId() >= 1 && IsOffered(card, month); });
}

Cards MasterRaceCardModel::FindPossibleRunRaceList(int month, const RaceEntrant& racer) const
{
    return FindAllWhere([&](const auto& card) { return IsOffered(card, month) && card.IsOpenTo(racer); });
}

Cards MasterRaceCardModel::FindPossibleRunRaceList() const
{
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    if (!racer) return {};
    return FindPossibleRunRaceList(UserModel::Player()->InGameMonth(),
                                   {.ageMonth = racer->AgeMonth(),
                                    .sex = racer->SexType(),
                                    .classId = racer->ClassId(),
                                    .mayRunWithOtherSex = UserRacerSkillModel::Get()->IsSelectRacerActivateNeither()});
}

Row<MasterRaceCardEntity> MasterRaceCardModel::FindSelectedRaceCard() const
{
    return FindById(GameDataManager::Instance()->_selectRaceCardId);
}
