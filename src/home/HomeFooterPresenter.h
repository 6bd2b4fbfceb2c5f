#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ui/Badge.h"
#include "ui/FooterTabs.h"
#include "ways/MainView.h"

// The tabs below both homes. Opening one closes the screen of the previous one.
class HomeFooterPresenter : public BaseViewPresenter<MainView> {
public:
    void OnStart() override;

private:
    Routine InitializeRoutine() const;
    Routine Open(FooterTabs::Mode mode) const;

    FIELD(Handle<Button>, BattleButton, FriendButton, GachaButton, ShopButton, MenuButton);
    FIELD(Handle<Badge>, acceptBadge);
};
