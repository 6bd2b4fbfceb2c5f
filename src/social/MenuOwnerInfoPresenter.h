#pragma once

#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"
#include "framework/OwnerInfoEnum.h"
#include "racer/SlugIconProperty.h"
#include "social/MenuView.h"

class UserEntity;

// The owner's papers: whose face stands for him, his crown name, and what he has achieved.
class MenuOwnerInfoPresenter : public BaseViewPresenter<MenuView> {
public:
    void OnCreate() override;

private:
    void ShowOwner();
    void ShowOwnerInfoView() const;
    Routine VisitTrophyRoom() const;

    FIELD(::SlugIconProperty, SlugIconProperty);
    FIELD(Handle<Text>, OwnerNameValue, ElapsedTimeValue, InvitationIdValue, CrownNameValue, CrownPositionValue);
    FIELD(Handle<ScrollView>, OwnerInfoView);
    FIELD(Handle<Button>, ChangeIconButton, ChangeCrownNameButton, ExhibitionRoomButton);
};

// One of his records.
class MenuCrownNameListNodePresenter : public BasePresenter {
public:
    void Show(OwnerInfoEnum record, const UserEntity& owner);

private:
    FIELD(Handle<Text>, TitleValue, CrownNameValue);
};
