#pragma once

#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ways/MainView.h"

// The room with a cup for each great race. Those that the player's slugs have won can be looked at from near.
class TrophyRoomPresenter : public BaseViewPresenter<MainView> {
public:
    void OnStart() override;

private:
    void ShowWonTrophies() const;
    Routine LookAtTrophy();
    void SetRaceInfomation(int raceCardId) const;
    void ShowFromNear(bool isNear) const;

    FIELD(Handle<Object>, SelectRootGameObject, DetailRootGameObject);
    FIELD(Handle<Text>, RaceCourceValue, RaceTitleValue, WinCountValue);
};
