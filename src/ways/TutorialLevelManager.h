#pragma once

#include "framework/Singleton.h"

// Leads a new player from one step to the next. The server keeps the current step, so the player may leave at any time.
class TutorialLevelManager : public Singleton<TutorialLevelManager> {
public:
    void ExecuteLoadTutorialPhase0();  // the first slug gets its name
    // The next three zoom in on the slug of the step, and only its panel can be used.
    void ExecuteLoadStartTraining();   // the first foal
    void ExecuteLoadTrainingWorld();   // the first racer
    void ExecuteLoadZoomBroodmare();
    void ExecuteLoadFeed();            // the meal of the selected racer
    void ExecuteLoadFeedEffect();      // how it tasted
    void ExecuteLoadPaddock();         // the paddock, then the card of the first race
};
