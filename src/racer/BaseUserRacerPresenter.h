#pragma once

#include "data/UserEntity.h"
#include "framework/BaseViewPresenter.h"
#include "framework/RaceRacerTypeEnum.h"
#include "ui/CommonView.h"

class MasterBaseRacerEntity;
class UserRacerEntity;

// A panel about one slug, which it is named after: "player_17" or just "17" is one of the player's, "master_5" one that
// the game brings along. Whoever makes it names it before its first frame.
class BaseUserRacerPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

protected:
    RaceRacerTypeEnum RacerType() const { return ExRaceRacerTypeEnum::TypeByName(Host()->Name()); }
    // Reads the name and fills the parts. Other slugs than the player's and the game's leave them empty.
    template <class... Parts>
    void ShowSlug(Parts&... parts);  // stands in racer/FillParts.h

    int _racerId = 0;
    Row<UserRacerEntity> _userRacer;  // an unknown one is that of the race in progress
    Row<MasterBaseRacerEntity> _masterRacer;
    Row<UserEntity> _user;  // the owner, when there is a slug
};
