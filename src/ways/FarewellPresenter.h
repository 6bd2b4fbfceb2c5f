#pragma once

#include "data/UserRacerEntity.h"
#include "framework/BaseViewPresenter.h"
#include "racer/BaseSlugProperty.h"
#include "ways/MainView.h"

// The base of all farewells: a slug leaves, and the player returns to the place where it lived.
class FarewellPresenter : public BaseViewPresenter<MainView> {
public:
    // One of these is called before the first frame.
    void SetReturnToGarden() { _doesReturnToGarden = true; }
    void SetReturnToTraining() { _doesReturnToGarden = false; }

protected:
    // `several` is used if several slugs leave; it, too, names only the first one.
    struct MessageIds { const char *one, *several; };
    Routine SayGoodbye(std::vector<Row<UserRacerEntity>> gone, MessageIds messages);
    void BackToMainScene() const;

private:
    FIELD(::BaseSlugProperty, BaseSlugProperty);

    bool _doesReturnToGarden = false;
};
