#pragma once

#include "framework/Singleton.h"

// Leads a new player from one step to the next. The server knows at which one he stands, so he may leave at any time.
class TutorialLevelManager : public Singleton<TutorialLevelManager> {
public:
    void ExecuteLoadTutorialPhase0() { Start(LoadTutorialPhase0()); }  // the first slug gets its name
    void ExecuteLoadStartTraining();

private:
    Routine LoadTutorialPhase0();
};
