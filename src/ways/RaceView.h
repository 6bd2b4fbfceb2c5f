#pragma once

#include "ui/CommonView.h"

// Opens the screens around a race: the choice of race and jockey, the card, the paddock, the result.
class RaceView : public CommonView {
public:
    static constexpr CanvasTemplate
        CreateRaceSelectUI{"Prefabs/UI/Canvas - RaceSelect", OnStackAlone},
        CreateRaceScheduleUI{"Prefabs/UI/Canvas - RaceSchedule"},
        CreateRaceDetailUI{"Prefabs/UI/Canvas - RaceDetail"},
        CreateRaceJockeySelectUI{"Prefabs/UI/Canvas - RaceJockeySelect"},
        CreateRaceJockeyChangeUI{"Prefabs/UI/Canvas - RaceJockeyChange"},
        CreatePaddockUI{"Prefabs/UI/Canvas - RacePaddock"},
        CreateRecUI{"Prefabs/UI/Canvas - RaceRecOption", OnStackBeside},
        CreateRaceResultUI{"Prefabs/UI/Canvas - RaceResult"},
        CreateRaceSceneUI{"Prefabs/UI/Canvas - Race", InWorld},
        kRaceCard{"Prefabs/UI/Canvas - RaceCard"};
    static Handle<Object> CreateRaceCardUI();  // also hides the header
    static Handle<Object> CreateAwakeningSkillUI(int id);  // of that slug
};
