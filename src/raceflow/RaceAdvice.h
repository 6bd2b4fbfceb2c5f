#pragma once

#include "store/master/MasterRaceCardModel.h"

class UserRacerEntity;

// Which of these races suits a slug best: first by its distance, then by the prize. Null if there is no race.
Row<MasterRaceCardEntity> ChooseRaceCard(MasterRaceCardModel::Cards cards, const UserRacerEntity& racer);
// The same for a slug that has never run: prefers a short race to a rich one.
Row<MasterRaceCardEntity> ChooseFirstRace(MasterRaceCardModel::Cards cards, const UserRacerEntity& racer);
