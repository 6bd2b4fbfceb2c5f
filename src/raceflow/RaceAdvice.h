#pragma once

#include <string>

#include "data/UserRaceRecordModel.h"
#include "store/master/MasterRaceCardModel.h"

class GameRacerEntity;
class UserRacerEntity;

// Which of these races suits a slug best: first by its distance, then by what there is to win. None, if there is no race.
Row<MasterRaceCardEntity> ChooseRaceCard(MasterRaceCardModel::Cards cards, const UserRacerEntity& racer);
// The same for a slug that has never run: rather a short race than a rich one.
Row<MasterRaceCardEntity> ChooseFirstRace(MasterRaceCardModel::Cards cards, const UserRacerEntity& racer);

// What the trainer says of a race that the slug can hardly win.
enum class RaceWarning { None, TryOthers, WaitForForm, TrainUntilForm, TrainMore };
RaceWarning WarnOf(const MasterRaceCardEntity& race, const UserRacerEntity& racer, const MasterRaceCardModel::Cards& all);

// Training changes how a slug runs best. What the trainer says before the race card offers to lead with one that has
// last run from behind, or the other way round; else nothing.
std::string NewsOfStrategy(const UserRaceRecordModel::Records& career, StrategyEnum best);

// The strongest of the others in the race that has been entered, when it is in top form and the player's slug is not.
// The trainer names it: there its form can be seen, in the paddock.
Row<GameRacerEntity> FindRivalInTopForm();
