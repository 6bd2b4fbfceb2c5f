/*
 * Walks the pedigree once and collects each name met a second time, so the result is ordered by
 * second occurrence: A, B, B, A gives B, A.
 */
#include "breeding/SharedAncestors.h"

#include <algorithm>

#include "data/GameRacerPedigreeModel.h"
#include "framework/GameConstants.h"

std::vector<std::string> SharedAncestors()
{
    std::vector<std::string> seen, shared;
    for (const auto& ancestor : GameRacerPedigreeModel::Get()->FindAll()) {
        const std::string name = ancestor->Name();
        if (name == GameConstants::String::None) continue;
        if (std::ranges::find(seen, name) == seen.end()) seen.push_back(name);
        else if (std::ranges::find(shared, name) == shared.end()) shared.push_back(name);
    }
    return shared;
}
