#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "social/FriendView.h"

// A line about another owner, with a button that opens his card.
class FriendNodePresenter : public BaseViewPresenter<FriendView> {
public:
    void Show(const Row<GameUserFriendEntity>& owner);

protected:
    std::string Question(const char* aboutOwner) const;
    void Leave(bool isLast) const;  // removes this line, or closes the list if it was the last

    Row<GameUserFriendEntity> _owner;

private:
    FIELD(SlugIconProperty, SlugIcon);
    FIELD(Handle<Text>, NameValue, PlayTime, LastLoginTime);
    FIELD(Handle<Button>, OwnerButton);
};

class FriendListNodePresenter : public FriendNodePresenter {
public:
    void OnStart() override;

private:
    Routine OnClickReleaseButton() const;

    FIELD(Handle<Button>, ReleaseButton);
};

// An owner who has asked the player.
class FriendAcceptListNodePresenter : public FriendNodePresenter {
public:
    void OnStart() override;

private:
    Routine OnClickAcceptButton() const;
    Routine OnClickDeniedButtonButton() const;

    FIELD(Handle<Button>, AcceptButton, DeniedButton);
};

// An owner whom the player has asked.
class FriendRequestListNodePresenter : public FriendNodePresenter {
public:
    void OnStart() override;

private:
    Routine OnClickCancelButtonButton() const;

    FIELD(Handle<Button>, CancelButton);
};
