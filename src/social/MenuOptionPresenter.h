#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "framework/BaseViewPresenter.h"
#include "ways/MenuView.h"

// The player's switches. Each counts and is saved as soon as it is touched. What this computer lacks is not offered.
class MenuOptionPresenter : public BaseViewPresenter<MenuView> {
public:
    void OnCreate() override;

private:
    void OfferSwitches();
    void OfferServices();

    FIELD(Handle<Object>, NotificationGroup);
    FIELD(Handle<Toggle>, NotificationButton, ApMaxButton, BgmButton, SeButton);
    FIELD(Handle<Button>, SettingButton, GameServicesButton, RecorderButton);
};
