/*
 * Finds the slug that a panel is about from its object's name and keeps its row for derived
 * classes. A master slug ends the search early, so at most one of the two racer rows is set.
 */
#include "racer/BaseUserRacerPresenter.h"

#include "data/UserHoldRaceModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/ExNumber.h"
#include "store/master/MasterBaseRacerModel.h"

namespace {
constexpr char kSeparator = '_';

Row<UserRacerEntity> RacerOfHeldRace()
{
    const auto race = UserHoldRaceModel::Get()->First();
    return race ? race->PlayerRacer() : nullptr;
}
}

void BaseUserRacerPresenter::OnStart()
{
    const std::string& name = Host()->Name();
    // The id follows the last separator: "player_17" gives 17. Without a separator rfind returns
    // npos, and adding 1 wraps to 0, so "17" is read whole.
    _racerId = ExNumber::ToInt(name.substr(name.rfind(kSeparator) + 1), 0);
    if (name.find(kSeparator) != name.npos && name.find("master") != name.npos) {
        _masterRacer = MasterBaseRacerModel::Get()->FindById(_racerId);
        if (_masterRacer) _user = UserModel::Player();
        return;
    }
    _userRacer = UserRacerModel::Get()->FindById(_racerId);
    if (!_userRacer) _userRacer = RacerOfHeldRace();
    if (_userRacer) _user = UserModel::Player();
}
