#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "racer/GameRacerView.h"

// The front page of a newspaper, after a victory in a great race. Its photo is the current view of the world.
class NewspaperPresenter : public BaseViewPresenter<GameRacerView> {
public:
    Routine NewspaperRoutine();  // ends with a touch, which leads to the result

private:
    void Print() const;
    Routine FadeAnimation();
    Routine MoveNewspaper();

    FIELD(Handle<Object>, Newspaper, Background, TripleCrownGameObject);
    FIELD(Handle<Image>, ScreenShot, FlashPanel, StoryImage, Ad1Image, Ad2Image);
    FIELD(Handle<Text>, RacerName, Comment, CourseName);
};
