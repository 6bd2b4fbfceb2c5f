#pragma once

#include "engine/Row.h"
#include "engine/Tween.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ways/TutorialView.h"

class MasterBaseRacerEntity;

// Three slugs sit on a stand that a flick turns: the one in front can become the player's first.
class TutorialSelectSlugPresenter : public BaseViewPresenter<TutorialView> {
public:
    void OnStart() override;

private:
    void SetSlugDetail(const MasterBaseRacerEntity& master);
    void Turn(int step);
    Routine OnClickSlugButton();

    FIELD(Handle<Text>, SlugName, SireName, BroodmareName, HometownName, DistanceValue);
    FIELD(Handle<Button>, SlugButton, PreviousButton, NextButton);

    Property<int> _selectSlug{1};
    Handle<Object> _stand;
    std::optional<Tween> _turn;
};
