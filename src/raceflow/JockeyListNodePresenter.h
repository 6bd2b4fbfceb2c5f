#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "raceflow/JockeyProperty.h"
#include "ways/RaceView.h"

// A jockey who can be chosen, or who has been: then the card gets its stamp.
class JockeyListNodePresenter : public BaseViewPresenter<RaceView> {
public:
    void OnStart() override;
    void Show(const Row<MasterJockeyEntity>& jockey);
    Routine StampAnimationRoutine() const;

private:
    FIELD(::JockeyProperty, JockeyProperty);
    FIELD(Optional<Button>, RequestJockeyButton);
    FIELD(Optional<Object>, StampGameObject);

    Row<MasterJockeyEntity> _jockey;
};
