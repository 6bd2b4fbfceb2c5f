#pragma once

#include "breeding/BreedView.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"

class UserRacerEntity;

// A foal gets its name: the player types one, or takes what luck proposes. Screens say who it is, and what comes next.
class NamingPresenter : public BaseViewPresenter<BreedView> {
protected:
    struct Parents { std::string sire, broodmare, broodmareSire; };
    void ShowFoal(const Row<UserRacerEntity>& foal, const std::string& name, const Parents& parents);
    void AskForName();  // until it has one

    virtual Routine GoOn(Row<UserRacerEntity> foal) const = 0;

    FIELD(Handle<Object>, UI_NameChangeCanvas);

private:
    Routine OnClickPedigreeButton() const;
    Routine OnClickExecuteNameButton() const;
    void ShowCrownName(const std::string& crownName);

    FIELD(Handle<Image>, UserFoalInfoHeader);
    FIELD(Sprite, FemaleUserFoalInfoHeaderSprite, MaleUserFoalInfoHeaderSprite);
    FIELD(Handle<Text>, NameValue, SexValue, AgeValue, ColorValue);
    FIELD(Color, ColorWomen, ColorMen);  // of the sign of its sex
    FIELD(Handle<Text>, SireNameValue, BroodmareNameValue, BroodmareSireNameValue);
    FIELD(Handle<InputField>, NameInputField);
    FIELD(Handle<Text>, CurrentNameValue);
    FIELD(Handle<Button>, PedigreeButton, LeaveButton, ChangeNameButton, ExecuteNameButton);

    Row<UserRacerEntity> _foal;
};
