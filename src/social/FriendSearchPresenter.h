#pragma once

#include "engine/ui/InputField.h"
#include "social/FriendNodePresenter.h"

// Finds another owner by his invitation id.
class FriendSearchPresenter : public BaseViewPresenter<FriendView> {
public:
    void OnStart() override;

private:
    Routine Search() const;

    FIELD(Handle<InputField>, IdInputFileld);
    FIELD(Handle<Text>, MyAcceptId);
    FIELD(Handle<Button>, SearchButton, FriendsPageButton);
};

// The owner who was found, and the button to ask him.
class FriendSearchResultPresenter : public BaseViewPresenter<FriendView> {
public:
    void OnStart() override;

private:
    Routine NobodyIsThere() const;
    Routine Invite(Row<GameUserFriendEntity> owner) const;

    FIELD(Handle<FriendNodePresenter>, FriendNode);
    FIELD(Handle<Button>, FriendApplyButton);
};
