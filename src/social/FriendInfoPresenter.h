#pragma once

#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "social/FriendView.h"

// The card of another owner, with the record of his farm.
class FriendInfoPresenter : public BaseViewPresenter<FriendView> {
public:
    void Show(const Row<GameUserFriendEntity>& owner);

private:
    FIELD(SlugIconProperty, SlugIcon);
    FIELD(Handle<Text>, OwnerNameValue, ElapsedTimeValue, InvitationIdValue, CrownNameValue, CrownPositionValue);
    FIELD(Handle<ScrollView>, OwnerInfoView);
};

class FriendCrownNameListNodePresenter : public BasePresenter {
public:
    void Show(const std::string& title, const std::string& value);

private:
    FIELD(Handle<Text>, TitleValue, CrownNameValue);
};
