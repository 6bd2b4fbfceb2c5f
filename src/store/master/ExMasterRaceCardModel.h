#pragma once

#include "store/master/MasterRaceCardModel.h"

// Narrows a choice of races down, so that one can be recommended. The races that are left stay in their order.
namespace ExMasterRaceCardModel {
using Cards = MasterRaceCardModel::Cards;

// Those that no slug of the player's has run this month: see data/OpenToPlayer.cpp.
Cards FindAllByOtherRacerNotEntry(const Cards& cards);
Cards FindAllByInDistance(const Cards& cards, int distanceMin, int distanceMax);
Cards FindAllByOutDistance(const Cards& cards, int distanceMin, int distanceMax);  // those in that range, or the nearest
Cards FindAllByMinDistance(const Cards& cards);
Cards FindAllByMaxMoney(const Cards& cards);
Cards FindAllByIsTightTurn(const Cards& cards);  // despite its name, races without a tight turn
Cards FindAllByIsG1G2G3(const Cards& cards);
Cards FindAllByFemale(const Cards& cards);
Row<MasterRaceCardEntity> FindAllByMinId(const Cards& cards);  // null when empty
}
