#include "breeding/SharedAncestorPresenter.h"

#include <algorithm>

#include "breeding/SharedAncestors.h"
#include "data/GameRacerPedigreeModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "store/master/MasterBaseRacerModel.h"

namespace {
const ComponentType<SharedAncestorPresenter> kType;

// An ancestor that appears twice on one side only does not relate the parents to each other.
bool IsOfBothParents(const std::string& name)
{
    const auto stands = [&](char side) {
        return GameRacerPedigreeModel::Get()->FindWhere([&](const auto& ancestor) {
            return ancestor.Name() == name && ancestor.Pos().starts_with(side);
        });
    };
    return stands('s') && stands('b');
}

// One of the player's slugs, one that was born on his farm, or one that came with the game.
Row<ISlugIconProperty> FaceOf(const std::string& name)
{
    const auto isHis = [&](const auto& slug) { return slug.Name() == name; };
    if (const auto own = UserRacerModel::Get()->FindWhere(isHis)) return own;
    if (const auto birth = UserRacerPregnancyHistoryModel::Get()->FindWhere(isHis)) return birth;
    return MasterBaseRacerModel::Get()->FindByName(name);
}
}

void SharedAncestorPresenter::OnStart()
{
    const auto ancestors = SharedAncestors();
    const auto shared = std::ranges::find_if(ancestors, IsOfBothParents);
    Host()->SetActive(shared != ancestors.end());
    if (shared == ancestors.end()) return;

    NameValue->text = *shared;
    const auto face = FaceOf(*shared);
    SlugIconProperty.Initialize(face);
    SlugIconProperty.SetFaceAdult(static_cast<bool>(face));
}
