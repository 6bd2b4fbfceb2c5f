/*
 * Resolves a member's jockey and weight text, and merges the server's rows into the stored
 * members.
 */
#include "data/UserBattleMemberModel.h"

#include "store/master/MasterJockeyModel.h"
#include "store/master/SlugUtil.h"

Row<MasterJockeyEntity> UserBattleMemberEntity::MasterJockey() const { return MasterJockeyModel::Get()->FindById(ji); }

std::string UserBattleMemberEntity::WeightString(bool isToRed, int weightStep) const
{
    return SlugUtil::GetWeightText(w, w - iw, isToRed, weightStep);
}

void UserBattleMemberModel::UpdateById(const Value& rows)
{
    ForEach(rows, [](const ValueMap& values) {
        // Id() is the server's id plus 1: the row with id 0 updates the member at gate 1.
        const int gate = StoredRow::IdOf(values) + 1;
        Get()->UPDATE(values, [=](const UserBattleMemberEntity& member) { return member.Id() == gate; });
    });
}
