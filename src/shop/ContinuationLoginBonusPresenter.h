#pragma once

#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// The bonus for logging in on consecutive days. The one for the total of days follows.
class ContinuationLoginBonusPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    Routine Show();

    FIELD(Handle<Text>, DescriptionText, GetItemText, LoginDaysText);  // the last two hold their own formats
};
