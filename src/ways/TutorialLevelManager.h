#pragma once

#include "framework/Singleton.h"

// Leads a new player from one step to the next. The server knows at which one he stands, so he may leave at any time.
class TutorialLevelManager : public Singleton<TutorialLevelManager> {
public:
    void ExecuteLoadTutorialPhase0();  // the first slug gets its name
    // The slug that the step is about comes close, and only its panel answers.
    void ExecuteLoadStartTraining();   // the first foal
    void ExecuteLoadTrainingWorld();   // the first racer
    void ExecuteLoadZoomBroodmare();
    void ExecuteLoadFeed();            // the meal of the selected racer
    void ExecuteLoadFeedEffect();      // how it tasted
    void ExecuteLoadPaddock();         // the card of the first race, from the dark
};
