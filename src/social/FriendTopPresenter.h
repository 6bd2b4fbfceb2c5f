#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "social/FriendView.h"
#include "ui/Badge.h"
#include "ui/CanvasTemplate.h"

// The ways to friends, and to those who may become it.
class FriendTopPresenter : public BaseViewPresenter<FriendView> {
public:
    void OnStart() override;

private:
    Routine Open(Handle<Button> button, CanvasTemplate list) const;

    FIELD(Handle<Button>, friendListButton, friendSerachButton, friendRequestButton, friendAcceptButton);
    FIELD(Handle<Badge>, acceptBadge);
};
