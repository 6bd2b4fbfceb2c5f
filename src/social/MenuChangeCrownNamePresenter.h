#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/InputField.h"
#include "framework/BaseViewPresenter.h"
#include "ways/MenuView.h"

// The form for the crown name: a word that all the farm's slugs bear before or after their own names.
class MenuChangeCrownNamePresenter : public BaseViewPresenter<MenuView> {
public:
    void OnCreate() override;

private:
    void ChangeCrownName() const;
    Routine Remove() const;
    Routine Save() const;
    static Routine Send(std::string name, bool isPrefix);

    FIELD(Handle<InputField>, NameInputField);
    FIELD(Handle<Button>, PreviousNameButton, AfterNameButton, NoCrownNameButton, ExecuteChangeNameButton);
    FIELD(Handle<Text>, CurrentNameValue);
    FIELD(Sprite, SelectedSprite, UnselectedSprite);
    FIELD(bool, IsPrefix);
};
