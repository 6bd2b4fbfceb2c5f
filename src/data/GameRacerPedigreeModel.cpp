/*
 * Shows a fixed text for ancestors without a name or hometown, and drops the old pedigree before
 * loading another, so two matings do not mix.
 */
#include "data/GameRacerPedigreeModel.h"

#include "framework/GameConstants.h"

namespace {
std::string OrNone(const std::string& text) { return text.empty() ? GameConstants::String::None : text; }
}

std::string GameRacerPedigreeEntity::Name() const { return OrNone(n); }
std::string GameRacerPedigreeEntity::Hometown() const { return OrNone(ht); }

void GameRacerPedigreeModel::UpdateAndAdd(const Value& rows)
{
    DeleteAll();
    InitializeField(rows);
}
