/*
 * Declares the naming screen, whose start fills in the slug's data and sets up the routines that
 * wait for the pedigree and submit buttons.
 */
#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "framework/enums/DataEnums.h"
#include "ways/TutorialView.h"

// The first slug gets its name.
class TutorialSubmitFirstRacerNamePresenter : public BaseViewPresenter<TutorialView> {
public:
    void OnStart() override;

private:
    void ShowSlug();
    void ShowItsJoy();
    Routine OnClickPedigreeButton(int userRacerId, DataModelEnum dataModel);
    Routine OnClickSubmitNameButton();

    FIELD(Handle<Object>, NameChangeCanvas, UserFoalInfoHeader, NamedSlug);
    FIELD(Handle<Text>, NameValue, SireName, BroodmareName, BroodmareSireName);
    // These may be missing from the canvas and are set through a null check. The handles around
    // them are used unchecked and must be assigned.
    FIELD(Optional<Text>, SexValue, AgeValue, ColorValue);
    FIELD(Handle<Button>, PedigreeButton, SubmitNameButton, LeaveButton);
    FIELD(Handle<InputField>, NameInputField);
};
