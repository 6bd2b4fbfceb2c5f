#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/InputField.h"
#include "framework/BaseViewPresenter.h"
#include "ways/TutorialView.h"

// A new player names himself, and gets a farm on the server with all that belongs to it.
class TutorialOwnerNamePresenter : public BaseViewPresenter<TutorialView> {
public:
    void OnStart() override { InitializeOwnerName(); }
    void SetSkipTutorial();  // shows a button that skips the tutorial: for developers, never for players

private:
    void InitializeOwnerName();
    Routine SubmitOwnerNameRoutine();
    RoutineOf<bool> FoundFarm(std::string ownerName);
    Routine FetchContents(bool isTutorial);
    Routine SkipTutorialRoutine();

    FIELD(Handle<InputField>, OwnerInputField);
    FIELD(Handle<Button>, SubmitOwnerNameButton, SkipTutorialButton);
};
