/*
 * Opens the race screens that need an extra step: hiding the header, or setting the racer once the
 * window exists.
 */
#include "ways/RaceView.h"

#include "ui/LevelManager2.h"

Handle<Object> RaceView::CreateRaceCardUI()
{
    LevelManager2::SetActiveHeaderUI(false);
    return kRaceCard();
}

Handle<Object> RaceView::CreateAwakeningSkillUI(int id)
{
    const auto window = CanvasTemplate{"Prefabs/UI/Canvas - RacerAwakeningSkill", Apart}(id);
    if (window) SetRacer(window, "UserSireInfo3", id, RaceRacerTypeEnum::PLAYER);
    return window;
}
