#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "racer/GameRacerView.h"

// A great race is news: the world that is seen becomes the photo on a front page.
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
