#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "social/FriendView.h"
#include "ui/Badge.h"
#include "ui/CanvasTemplate.h"

// The buttons to the friends, to the requests, and to the search for other owners.
class FriendTopPresenter : public BaseViewPresenter<FriendView> {
public:
    void OnStart() override;

private:
    Routine Open(Handle<Button> button, CanvasTemplate list) const;

    FIELD(Handle<Button>, friendListButton, friendSerachButton, friendRequestButton, friendAcceptButton);
    FIELD(Handle<Badge>, acceptBadge);
};
