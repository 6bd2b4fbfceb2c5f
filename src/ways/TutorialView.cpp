/*
 * Hides the header, then opens the tutorial's own race card.
 */
#include "ways/TutorialView.h"

#include "ui/LevelManager2.h"

void TutorialView::CreateRaceCardUI()
{
    LevelManager2::SetActiveHeaderUI(false);
    CanvasTemplate{"UI/Canvas - TutorialRaceCard"}();
}
