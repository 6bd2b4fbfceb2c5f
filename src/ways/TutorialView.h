/*
 * Declares the tutorial's canvas templates, with functions for the two screens that need more than
 * a template. TutorialLevelManager passes CreateFeedUI and CreateRaceCardUI to WorldLevelManager
 * as callbacks.
 */
#pragma once

#include "ways/BreedView.h"

// Opens the screens of a new player's first steps.
class TutorialView : public CommonView {
public:
    // These paths begin with UI/ and not with Prefabs/UI/ as those of the regular screens do.
    static constexpr CanvasTemplate
        CreateGuidelineUI{"UI/Canvas - TutorialGuideline"},
        CreateOwnerNameUI{"UI/Canvas - TutorialOwnerName"},
        CreateFirstRacerUI{"UI/Canvas - TutorialSelectFoalSlug"},
        CreateSubmitFirstRacerNameUI{"UI/Canvas - TutorialSubmitFirstRacerName"},
        CreateTraining{"UI/Canvas - TutorialTraining", OnStackAlone},
        CreateFeedUI{"UI/Canvas - TutorialFeed"},
        CreateRaceSelectUI{"UI/Canvas - TutorialRaceSelect", OnStackAlone},
        CreateSelectJockeyUI{"UI/Canvas - TutorialRaceJockeySelect"},
        CreateGachaUI{"UI/Canvas - TutorialGachaTop", OnStackAlone},
        CreateBreedSireSelect{"UI/Canvas - TutorialBreed", OnStackAlone},
        CreateBreedReviewUI{"UI/Canvas - TutorialBreedReview"};
    static void CreateRaceCardUI();  // also hides the header
    // Reuses BreedView's confirm logic with the tutorial's canvas; the message, the name and the
    // sire id are passed on unchanged.
    static void CreateBreedConfirm(const std::string& messageId, const std::string& slugName, int selectSireId)
    {
        BreedView::OpenConfirm({"UI/Canvas - TutorialBreedConfirm"}, messageId, slugName, selectSireId);
    }
};
