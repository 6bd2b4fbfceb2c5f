#pragma once

#include "data/UserEntity.h"
#include "framework/BaseViewPresenter.h"
#include "framework/enums/RaceRacerTypeEnum.h"
#include "ui/CommonView.h"

class MasterBaseRacerEntity;
class UserRacerEntity;

// A panel about one slug, found by the name of the panel's object: "player_17" or just "17" is one of the player's
// slugs, "master_5" one that comes with the game. The name must be set before the panel's first frame.
class BaseUserRacerPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

protected:
    RaceRacerTypeEnum RacerType() const { return ExRaceRacerTypeEnum::TypeByName(Host()->Name()); }
    // Reads the name and fills the parts. They stay blank if the name means any other kind of slug.
    template <class... Parts>
    void ShowSlug(Parts&... parts);  // defined in racer/FillParts.h

    int _racerId = 0;
    Row<UserRacerEntity> _userRacer;  // if the id is unknown: the player's slug in the current race
    Row<MasterBaseRacerEntity> _masterRacer;
    Row<UserEntity> _user;  // the player, if a slug was found
};
