#pragma once

#include "data/UserRacerEntity.h"
#include "framework/BaseViewPresenter.h"
#include "racer/BaseSlugProperty.h"
#include "ways/MainView.h"

// What all farewells have in common: a slug goes its way, and they end where it has lived.
class FarewellPresenter : public BaseViewPresenter<MainView> {
public:
    // The world that shows it says where that was, before the first frame.
    void SetReturnToGarden() { _doesReturnToGarden = true; }
    void SetReturnToTraining() { _doesReturnToGarden = false; }

protected:
    // When several go, the first one stands for them all.
    struct MessageIds { const char *one, *several; };
    Routine SayGoodbye(std::vector<Row<UserRacerEntity>> gone, MessageIds messages);
    void BackToMainScene() const;

private:
    FIELD(::BaseSlugProperty, BaseSlugProperty);

    bool _doesReturnToGarden = false;
};
