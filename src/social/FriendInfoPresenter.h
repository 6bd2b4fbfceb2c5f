/*
 * Declares the owner card and the type of its record rows. The card shows nothing of an owner
 * until Show is called with one.
 */
#pragma once

#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "social/FriendView.h"
#include "social/MenuOwnerInfoPresenter.h"

// The card of another owner, with the record of his farm.
class FriendInfoPresenter : public BaseViewPresenter<FriendView> {
public:
    void Show(const Row<GameUserFriendEntity>& owner);

private:
    FIELD(SlugIconProperty, SlugIcon);
    FIELD(Handle<Text>, OwnerNameValue, ElapsedTimeValue, InvitationIdValue, CrownNameValue, CrownPositionValue);
    FIELD(Handle<ScrollView>, OwnerInfoView);
};

// Adds nothing to its base, but gives these rows a type of their own, which Show asks for.
class FriendCrownNameListNodePresenter : public MenuCrownNameListNodePresenter {};
