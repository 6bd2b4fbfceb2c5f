#pragma once

#include "engine/ui/Button.h"
#include "framework/BasePresenter.h"
#include "ui/Badge.h"

// The head of both homes: the calendar, the button that ends the month, and what waits for the player.
class HomeHeaderProperty {
public:
    using IsFieldGroup = void;

    // `mainView` is the screen that holds this object.
    void Initialize(Handle<BasePresenter> mainView) const;

private:
    void InitializeBadge(Handle<Component> screen) const;
    Routine OnClickNextDateButton(Handle<Component> screen) const;
    Routine OnClickMailButton() const;
    void Invite(bool isMonthDone) const;  // to end the month, when nothing is left to do in it

    FIELD(Handle<Text>, YearValue, MonthValue, StaminaText);
    FIELD(Handle<Button>, NextDateButton, NewsButton, MailButton, MissionButton);
    FIELD(Handle<Badge>, MailBadge, MissionBadge);
};
