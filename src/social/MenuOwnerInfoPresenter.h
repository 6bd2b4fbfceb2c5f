#pragma once

#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "ways/MenuView.h"

// The owner's profile: his icon, his crown name and his record.
class MenuOwnerInfoPresenter : public BaseViewPresenter<MenuView> {
public:
    void OnCreate() override;

private:
    void ShowOwner();
    Routine VisitTrophyRoom() const;

    FIELD(::SlugIconProperty, SlugIconProperty);
    FIELD(Handle<Text>, OwnerNameValue, ElapsedTimeValue, InvitationIdValue, CrownNameValue, CrownPositionValue);
    FIELD(Handle<ScrollView>, OwnerInfoView);
    FIELD(Handle<Button>, ChangeIconButton, ChangeCrownNameButton, ExhibitionRoomButton);
};

// A line of the player's record, or of another owner's.
class MenuCrownNameListNodePresenter : public BasePresenter {
public:
    void Show(const std::string& title, const std::string& value);

private:
    FIELD(Handle<Text>, TitleValue, CrownNameValue);
};
