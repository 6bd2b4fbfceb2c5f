#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "social/FriendView.h"

// The player's friends.
class FriendListPresenter : public BaseViewPresenter<FriendView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<ScrollView>, FriendScrollView);
    FIELD(Handle<Text>, FriendsValue);
};

// The owners who have asked the player to be friends.
class FriendAcceptPresenter : public BaseViewPresenter<FriendView> {
public:
    void OnStart() override;

private:
    Routine DeclineAll() const;

    FIELD(Handle<ScrollView>, FriendScrollView);
    FIELD(Handle<Button>, AllDeniedButton);
};

// The owners whom the player has asked.
class FriendRequestPresenter : public BaseViewPresenter<FriendView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<ScrollView>, FriendScrollView);
};
