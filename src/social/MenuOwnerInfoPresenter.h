#pragma once

#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "ways/MenuView.h"

// The owner's papers: whose face stands for him, his crown name, and what he has achieved.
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

// A line of his record, or of another owner's.
class MenuCrownNameListNodePresenter : public BasePresenter {
public:
    void Show(const std::string& title, const std::string& value);

private:
    FIELD(Handle<Text>, TitleValue, CrownNameValue);
};
