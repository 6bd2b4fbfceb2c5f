#pragma once

#include "ui/CommonView.h"

// Opens the screens of a new player's first steps.
class TutorialView : public CommonView {
public:
    static constexpr CanvasTemplate
        CreateGuidelineUI{"UI/Canvas - TutorialGuideline"},
        CreateOwnerNameUI{"UI/Canvas - TutorialOwnerName"},
        CreateFirstRacerUI{"UI/Canvas - TutorialSelectFoalSlug"},
        CreateSubmitFirstRacerNameUI{"UI/Canvas - TutorialSubmitFirstRacerName"};
};
