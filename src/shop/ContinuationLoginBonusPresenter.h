#pragma once

#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// The bonus for coming back day after day. The one for all days follows.
class ContinuationLoginBonusPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    Routine Show();

    FIELD(Handle<Text>, DescriptionText, GetItemText, LoginDaysText);  // the last two hold their own formats
};
