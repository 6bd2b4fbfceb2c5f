#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "racer/BaseSlugProperty.h"
#include "ways/BreedView.h"

class UserRacerEntity;

// The base of the screens that name a foal: the player types a name, or takes a random one.
class NamingPresenter : public BaseViewPresenter<BreedView> {
protected:
    struct Parents { std::string sire, broodmare, broodmareSire; };
    void ShowFoal(const Row<UserRacerEntity>& foal, const Parents& parents);
    void ProposeName() const;  // writes a random name into the field

    virtual int NameSize() const { return 40; }  // of the name in the question whether it is right
    virtual void ChangeCrownName() { CommonView::CreateCrownName(); }
    virtual void GoOn(const Row<UserRacerEntity>& foal) const = 0;  // called when the foal has its name

    FIELD(Handle<Object>, UI_NameChangeCanvas);

private:
    void AskForName();  // until it has one
    Routine OnClickPedigreeButton() const;
    Routine OnClickExecuteNameButton() const;
    void ShowCrownName(const std::string& crownName);

    FIELD(::BaseSlugProperty, BaseSlugProperty);
    FIELD(Handle<Text>, ColorValue, SireNameValue, BroodmareNameValue, BroodmareSireNameValue);
    FIELD(Handle<InputField>, NameInputField);
    FIELD(Handle<Text>, CurrentNameValue);
    FIELD(Handle<Button>, PedigreeButton, LeaveButton, ChangeNameButton, ExecuteNameButton);

    Row<UserRacerEntity> _foal;
};
