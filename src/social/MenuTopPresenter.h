#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ways/MenuView.h"

// The menu: a button for each of its screens, and one back to the title.
class MenuTopPresenter : public BaseViewPresenter<MenuView> {
public:
    void OnCreate() override;

private:
    Routine OnClickTitle() const;

    FIELD(Handle<Button>, RecoveryEnergyButton, UserSireListButton, UserItemButton, OwnerInfoButton, BackupButton,
          OptionButton, TitleButton, HelpButton);
};
